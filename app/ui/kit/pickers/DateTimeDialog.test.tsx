/*
 * Tests the native date dialog with the library's native module replaced by mocks. A closed and an
 * open dialog are mounted together, and the closed one re-renders before the picker's event
 * arrives, which must still reach the open one. The same open dialog is then closed, opened and
 * closed again to count the calls that close the native picker.
 */
import { act, render } from '@testing-library/react-native';
import { DeviceEventEmitter } from 'react-native';

import { DateTimeDialog } from './DateTimeDialog';

jest.mock('react-native-date-picker/src/modules', () => {
  const native = {
    openPicker: jest.fn(),
    closePicker: jest.fn(),
    addListener: jest.fn(),
    removeListeners: jest.fn(),
  };
  return { getNativeModule: () => native, getNativeComponent: () => null };
});
const native = jest.requireMock('react-native-date-picker/src/modules').getNativeModule();

const date = new Date('2030-01-01T10:00:00Z');
const common = {
  mode: 'date',
  date,
  title: 'Date',
  confirmText: 'OK',
  cancelText: 'Cancel',
  onCancel: jest.fn(),
  onConfirm: jest.fn(),
} as const;

it('reports the chosen date although another field has re-rendered, and closes when `isOpen` is false', () => {
  const onConfirm = jest.fn();
  const other = render(<DateTimeDialog {...common} isOpen={false} />);
  const open = render(<DateTimeDialog {...common} isOpen onConfirm={onConfirm} />);
  other.rerender(<DateTimeDialog {...common} isOpen={false} date={new Date()} />);

  const [{ id }] = native.openPicker.mock.lastCall;
  // Plays the part of the native side; the `id` from the last `openPicker` call ties the event to
  // the open dialog.
  act(() => DeviceEventEmitter.emit('onConfirm', { id, date: date.toISOString() }));
  expect(onConfirm).toHaveBeenCalledWith(date);

  open.rerender(<DateTimeDialog {...common} isOpen={false} />);
  open.rerender(<DateTimeDialog {...common} isOpen />);
  open.rerender(<DateTimeDialog {...common} isOpen={false} />);
  // Two closings but one call: the first closing follows the confirm event, the second has no such
  // event before it.
  expect(native.closePicker).toHaveBeenCalledTimes(1);
});
