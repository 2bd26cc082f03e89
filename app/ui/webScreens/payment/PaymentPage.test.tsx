/*
 * Tests `PaymentPage` together with the real `usePayment`, from the URL that the web view reports
 * to the dialog that is shown. The web view is replaced by a mock that keeps its props, so a test
 * "visits" a page by calling their handlers. The dialog is replaced by a mocked `showModal`, whose
 * calls tell which results were shown and in which order.
 */
import { act, render, screen } from '@testing-library/react-native';

import type { WebViewProps } from '@/platform/webView/types';
import { localizedStrings } from '@/services/locale/localizedStrings';

import { PaymentPage } from './PaymentPage';
import { usePayment } from './usePayment';

let mockView: WebViewProps | undefined;
const mockShowModal = jest.fn();
jest.mock('@/platform/webView', () => ({
  WebView: (props: WebViewProps) => {
    mockView = props;
    return null;
  },
}));
jest.mock('@/ui/kit/actionModal/ActionCallbackModal', () => ({ ActionCallbackModal: () => null }));
jest.mock('@/ui/kit/actionModal/useLocalActionCallback', () => ({
  useLocalActionCallback: () => ({ showModal: mockShowModal }),
}));

const onDone = jest.fn();
const texts = { success: { title: 'Paid', text: 'Thanks' }, error: { title: 'Refused', text: 'Try later' } };

const onPaid = jest.fn();

/**
 * Joins the hook and the page as a screen would. Leaving out `isPaid` stands for a payment that no
 * backend can confirm.
 */
function Payer({ url = 'https://bank.example/', isPaid }: { url?: string; isPaid?: boolean }) {
  const payment = usePayment({ url, isPaid, onPaid });
  return <PaymentPage {...{ ...payment, url, texts, onDone }} topBar={<></>} />;
}

const at = (path: string) => ({
  url: `https://a.example/${path}`,
  title: '',
  isLoading: false,
  canGoBack: true,
});

beforeEach(() => {
  jest.clearAllMocks();
  // `clearAllMocks` does not reset plain variables, and the test of refused URLs relies on finding
  // no view here.
  mockView = undefined;
});

const getShownResults = () => mockShowModal.mock.calls.map(([{ variant }]) => variant);
const goTo = (path: string) => act(async () => mockView?.onStateChange?.(at(path)));
const checking = localizedStrings.shop.createOrder.paymentResult.checking;

it('reports each result once, also one that is only known from the end of a page load', async () => {
  render(<Payer />);
  await goTo('fail');
  // The same address has already come through `onStateChange`, so it must not open a second
  // dialog. The next call has a new address but a progress of 0.5, and only 1 is reported.
  await act(async () => mockView?.onLoadProgress?.({ ...at('fail'), progress: 1 }));
  await act(async () => mockView?.onLoadProgress?.({ ...at('success'), progress: 0.5 }));
  screen.rerender(<Payer />);
  expect(getShownResults()).toEqual(['error']);

  await act(async () => mockView?.onLoadProgress?.({ ...at('success'), progress: 1 }));
  expect(getShownResults()).toEqual(['error', 'success']);
  expect(onDone).not.toHaveBeenCalled();
  // The mocked dialog never closes by itself, so the test plays the tap on its button.
  mockShowModal.mock.lastCall[0].onClose();
  expect(onDone.mock.calls).toEqual([[{ isPaid: true }]]);
});

it('reports a success only when the backend has confirmed it', async () => {
  render(<Payer isPaid={false} />);
  await goTo('3ds/success');
  expect(screen.getByText(checking)).toBeTruthy();
  // The failure replaces the unconfirmed success: it needs no confirmation, so its dialog opens
  // and the checking notice goes away. The success after it waits again.
  await goTo('fail');
  expect(screen.queryByText(checking)).toBeNull();
  await goTo('success');
  expect(getShownResults()).toEqual(['error']);
  expect(onPaid).not.toHaveBeenCalled();

  // The confirmation alone brings the success dialog; no further URL is visited.
  await act(async () => screen.rerender(<Payer isPaid />));
  expect(getShownResults()).toEqual(['error', 'success']);
  expect(screen.queryByText(checking)).toBeNull();
});

it('without a backend to ask, a later result replaces a success, and `onPaid` is called once', async () => {
  render(<Payer />);
  // The three visits give three new outcomes and so three dialogs, while `hasBeenPaid` keeps the
  // second success from calling `onPaid` again.
  for (const path of ['3ds/success', 'fail', 'success']) await goTo(path);
  expect(getShownResults()).toEqual(['success', 'error', 'success']);
  expect(onPaid).toHaveBeenCalledTimes(1);
});

it.each(['', 'javascript:alert(1)', 'file:///etc/passwd'])('opens nothing for the URL %p', (url) => {
  render(<Payer url={url} />);
  expect(mockView).toBeUndefined();
  expect(screen.getByRole('alert')).toHaveTextContent(/Refused/);
});
