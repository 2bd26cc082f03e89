import { createGate } from '@/navigation/createGate';

import type { ShowActionModal } from './actionModalTypes';

const ready = createGate(false);
let showInProvider: ShowActionModal | undefined;

/** The provider tells here how to open its dialog. */
export function publishActionModal(show: ShowActionModal): void {
  showInProvider = show;
  ready.open();
}

/** For code outside components. Requests made before the dialog exists wait for it. */
export const showActionModalGlobal: ShowActionModal = async (options) => {
  await ready.wait();
  return showInProvider?.(options) ?? { ok: false };
};
