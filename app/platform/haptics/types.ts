export type HapticStrength = 'light' | 'medium' | 'heavy';

/** A short vibration, if the device and its settings allow it. Never throws. */
export type PlayHaptic = (strength: HapticStrength) => void;
