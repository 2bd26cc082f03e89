import { act, render, screen } from '@testing-library/react-native';
import { useState } from 'react';

import type { WebViewProps } from '@/platform/webView/types';

import type { PaymentOutcome } from './createPaymentWatcher';
import { PaymentPage } from './PaymentPage';
import { usePaymentWatcher } from './usePaymentWatcher';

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

function Payer({ url }: { url: string }) {
  const [outcome, setOutcome] = useState<PaymentOutcome>();
  const watch = usePaymentWatcher(url, { success: 'success', failure: 'fail' }, setOutcome);
  return <PaymentPage {...{ url, outcome, texts, onDone }} topBar={<></>} onAddress={watch} />;
}

const at = (path: string) => ({
  url: `https://a.example/${path}`,
  title: '',
  isLoading: false,
  canGoBack: true,
});

beforeEach(() => {
  jest.clearAllMocks();
  mockView = undefined;
});

it('tells each result once, also one that only the end of a load reports', () => {
  const getTold = () => mockShowModal.mock.calls.map(([{ variant, title }]) => `${variant} ${title}`);
  render(<Payer url="https://bank.example/" />);

  act(() => mockView?.onStateChange?.(at('fail')));
  act(() => mockView?.onLoadProgress?.({ ...at('fail'), progress: 1 }));
  act(() => mockView?.onLoadProgress?.({ ...at('success'), progress: 0.5 }));
  screen.rerender(<Payer url="https://bank.example/" />);
  expect(getTold()).toEqual(['error Refused']);

  act(() => mockView?.onLoadProgress?.({ ...at('success'), progress: 1 }));
  expect(getTold()).toEqual(['error Refused', 'success Paid']);
  expect(onDone).not.toHaveBeenCalled();
  mockShowModal.mock.lastCall[0].onClose();
  expect(onDone.mock.calls).toEqual([[{ isPaid: true }]]);
});

it.each(['', 'javascript:alert(1)', 'file:///etc/passwd'])('opens nothing for the address %p', (url) => {
  render(<Payer url={url} />);
  expect(mockView).toBeUndefined();
  expect(screen.getByRole('alert')).toHaveTextContent(/Refused/);
});
