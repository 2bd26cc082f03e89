import { createGate } from '@/navigation/createGate';
import { wait } from '@/services/utils/wait';

import type { ShowActionModal } from './actionModalTypes';

interface Dialog {
  show: ShowActionModal;
  dismiss: () => void;
}

const ready = createGate(false);
let dialog: Dialog | undefined;

/** The provider tells here how to open and close its dialog. */
export function publishActionModal(published: Dialog): void {
  dialog = published;
  ready.open();
}

/** For code outside components. Requests made before the dialog exists wait for it. */
export const showActionModalGlobal: ShowActionModal = async (options) => {
  await ready.wait();
  return dialog?.show(options) ?? { ok: false };
};

/** Closes the dialog unconfirmed, if one is open. Completes when whoever asked for it has heard the answer. */
export async function dismissActionModal(): Promise<void> {
  dialog?.dismiss();
  await wait(0);
}
