import { createGate } from '@/services/utils/createGate';

import type { ShowActionModal } from './actionModalTypes';

const ready = createGate();
let show: ShowActionModal | undefined;

/** Called by the provider with the function that opens its dialog. */
export function publishActionModal(published: ShowActionModal): void {
  show = published;
  ready.open();
}

/** For code outside of components. Calls made before the provider is mounted wait for it. */
export const showActionModalGlobal: ShowActionModal = async (options) => {
  await ready.wait();
  return show?.(options) ?? { ok: false };
};
