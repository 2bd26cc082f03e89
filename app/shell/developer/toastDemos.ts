/*
 * Lists the toast actions that the developer screen offers as buttons. A tap passes the shared
 * counter to `getAction` and dispatches the result; the entries themselves keep no state. They are
 * related through fixed ids and texts: some push a toast that others patch or hide, so what a tap
 * does depends on the toasts already shown.
 */
import { NotificationActionId, type ToastDispatchAction, ToastType } from '@/ui/kit/toasts/toastTypes';
import { IconEnum } from '@/ui/theme/icons';

interface ToastDemo {
  /**
   * Also the React key of the button, so it must be unique in the table.
   */
  title: string;
  /** The counter increases with each tap, so that equal toasts can be told apart. */
  getAction: (counter: number) => ToastDispatchAction;
  /**
   * If it is not set, a tap leaves the counter as it was.
   */
  isCounted?: boolean;
}

/**
 * `Error` hides the global class of that name in this module.
 */
const { Success, Error, Warning, Info } = ToastType;

const getLongText = (id: number, action: string, counter: number) =>
  `Some long warning text about toast with id ${id} and action ${action}. Lorem ipsum etc. (counter: ${counter})`;

export const toastDemos: readonly ToastDemo[] = [
  {
    title: '[W] Toast id: 1',
    // The entry that hides id 1 refers to this toast, so both ids must stay equal.
    getAction: (counter) => ({
      actionType: 'distinct-id-push',
      id: '1',
      type: Warning,
      message: getLongText(1, 'distinct-id-push', counter),
    }),
    isCounted: true,
  },
  {
    title: '[S] Toast id: 2',
    getAction: (counter) => ({
      actionType: 'distinct-id-push',
      id: '2',
      type: Success,
      message: `Toast with id 2 (counter: ${counter})`,
    }),
    isCounted: true,
  },
  {
    title: '[I] Push toast',
    // The next entry pushes the same text, but as a distinct message and with another type.
    getAction: () => ({ actionType: 'push', type: Info, message: 'Test toast' }),
  },
  {
    title: '[E] Push distinct toast by message',
    getAction: () => ({ actionType: 'distinct-message-push', type: Error, message: 'Test toast' }),
  },
  {
    title: '[E] Patch toast with id 2 (change type and message)',
    // Not counted, so it shows the number that the next counted tap will use. If the toast with id
    // 2 was pushed with 0, the patch shows 1.
    getAction: (counter) => ({
      actionType: 'patch-by-id',
      id: '2',
      type: Error,
      message: getLongText(2, 'patch-by-id', counter),
    }),
  },
  {
    title: 'Call toast with auto dismiss',
    // The remainder cycles through the four types: counter 5 gives index 1, an error. It stays
    // between 0 and 3, which justifies the `!`. Other counted buttons move the cycle on as well.
    getAction: (counter) => ({
      actionType: 'push',
      type: [Success, Error, Warning, Info][counter % 4]!,
      message: 'Auto-dismissible toast message',
      isAutoDismissible: true,
    }),
    isCounted: true,
  },
  {
    title: '[E] Call persistent toast',
    getAction: () => ({
      actionType: 'push',
      type: Error,
      message: 'Persistent toast message',
      isPersistent: true,
    }),
  },
  {
    title: '[I] Call persistent auto-dismissible toast',
    // Has the same text as the entry above, but sets both flags at once.
    getAction: () => ({
      actionType: 'push',
      type: Info,
      message: 'Persistent toast message',
      isPersistent: true,
      isAutoDismissible: true,
    }),
  },
  {
    title: '[W] Call toast with action',
    // The action is described by data, not by a callback.
    getAction: () => ({
      actionType: 'push',
      type: Warning,
      message: 'Some warning message with action explanation (any action is possible)',
      actionText: 'Restart app',
      toastAction: { type: NotificationActionId.RestartApp },
    }),
  },
  {
    title: '[I] Call toast with action and dismiss buttons and custom icon',
    // Unlike the restart action, this one needs a payload, which names the screen to open.
    getAction: () => ({
      actionType: 'push',
      type: Info,
      message: 'Test message about something. Do you want to go to bonuses screen (example)?',
      actionText: 'Yes',
      dismissText: 'No',
      icon: IconEnum.Question,
      toastAction: { type: NotificationActionId.NavigateTo, payload: { screen: 'Bonuses' } },
    }),
  },
  {
    title: '[I] Call toast with loading',
    getAction: () => ({
      actionType: 'push',
      type: Info,
      message: 'We do something right now, please, wait',
      showActivityIndicator: true,
    }),
  },
  { title: 'Hide toast with id 1', getAction: () => ({ actionType: 'hide-by-id', id: '1' }) },
  { title: 'Hide all error toasts', getAction: () => ({ actionType: 'hide-by-type', type: Error }) },
  {
    title: "Hide toasts with 'Test toast' message",
    // Must equal the text of the two "Test toast" entries above, or nothing would match.
    getAction: () => ({ actionType: 'hide-by-message', message: 'Test toast' }),
  },
  { title: 'Hide all toasts', getAction: () => ({ actionType: 'hide-all' }) },
];
