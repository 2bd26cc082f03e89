import { changeToasts } from './changeToasts';
import { type Toast, type ToastDispatchAction, ToastType } from './toastTypes';

const progress: Toast = {
  id: 'command',
  type: ToastType.Info,
  message: 'Starting',
  showActivityIndicator: true,
};
const failure: Toast = { id: 'failure', type: ToastType.Error, message: 'Failed' };
const toasts = [progress, failure];
const success = { type: ToastType.Success, message: 'Started', isAutoDismissible: true };

it.each<[string, ToastDispatchAction, unknown[]]>([
  [
    'a new one gets an id',
    { actionType: 'push', ...success },
    [progress, failure, { ...success, id: expect.any(String) }],
  ],
  [
    'a result replaces its progress',
    { actionType: 'distinct-id-push', id: 'command', ...success },
    [{ ...success, id: 'command' }, failure],
  ],
  [
    'a banner comes last, as the newest, also when it replaces another toast',
    { actionType: 'distinct-id-push', id: 'command', ...success, isAutoDismissible: false },
    [failure, { ...success, id: 'command', isAutoDismissible: false }],
  ],
  [
    'an unknown id is added',
    { actionType: 'distinct-id-push', id: 'other', ...success },
    [progress, failure, { ...success, id: 'other' }],
  ],
  [
    'a repeated message is not',
    { actionType: 'distinct-message-push', type: ToastType.Error, message: 'Failed' },
    toasts,
  ],
  [
    'a patch keeps the other fields',
    { actionType: 'patch-by-id', id: 'command', isAutoDismissible: true },
    [{ ...progress, isAutoDismissible: true }, failure],
  ],
  ['a patch of an absent toast', { actionType: 'patch-by-id', id: 'other', message: 'x' }, toasts],
  ['hiding by id', { actionType: 'hide-by-id', id: 'command' }, [failure]],
  ['hiding by type', { actionType: 'hide-by-type', type: ToastType.Error }, [progress]],
  ['hiding by message', { actionType: 'hide-by-message', message: 'Fail' }, toasts],
  ['hiding all', { actionType: 'hide-all' }, []],
])('%s', (_, action, expected) => {
  const changed = changeToasts(toasts, action);
  expect(changed).toEqual(expected);
  // Unchanged toasts must keep their identity, because their timers depend on it.
  const last = changed.find(({ id }) => id === 'failure');
  if (last) expect(last).toBe(failure);
});

it('a fourth short toast replaces the oldest one, but never a banner', () => {
  const [alarm, ...short] = ['alarm', '1', '2', '3', '4'].map((id): Toast => ({
    id,
    type: ToastType.Info,
    isAutoDismissible: id !== 'alarm',
  }));
  const shown = [alarm!, ...short].reduce<readonly Toast[]>(
    (earlier, toast) => changeToasts(earlier, { actionType: 'distinct-id-push', ...toast }),
    [],
  );
  expect(shown.map(({ id }) => id)).toEqual(['alarm', '2', '3', '4']);
});
