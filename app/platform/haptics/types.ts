export type HapticStrength = 'light' | 'medium' | 'heavy';

/** One short impulse, as far as the device and its settings allow. Never fails, nothing to wait for. */
export type PlayHaptic = (strength: HapticStrength) => void;
