import { createGate } from '@/navigation/createGate';

import type { ShowActionModal } from './actionModalTypes';

const ready = createGate(false);
let show: ShowActionModal | undefined;

/** The provider tells here how to open its dialog. */
export function publishActionModal(published: ShowActionModal): void {
  show = published;
  ready.open();
}

/** For code outside components. Requests made before the dialog exists wait for it. */
export const showActionModalGlobal: ShowActionModal = async (options) => {
  await ready.wait();
  return show?.(options) ?? { ok: false };
};
