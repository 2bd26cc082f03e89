/*
 * Drives the file picker through its labels as a user would, with the action sheet, the photo
 * library, the resizing and the upload replaced by mocks. `show` renders a `Field` that feeds each
 * reported value back into the picker, as a form does, and `choose` taps a tile and answers the
 * action sheet. The tests then check the reported values, the tiles and the upload calls. Uploads
 * are numbered from `id-1` in each test, so an id tells which call produced it.
 */
import { onlineManager, QueryClient, QueryClientProvider } from '@tanstack/react-query';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { useState } from 'react';

import { resizeImage } from '@/platform/imageTools';
import { pickFromLibrary } from '@/platform/photoPicker';
import { FilesApi } from '@/services/backend/registry/files';
import { queryConfig } from '@/services/query/queryClient';
import { type ToastsDispatch, ToastsDispatchContext } from '@/ui/kit/toasts/useToastsDispatch';

import { Filepicker, type FilepickerProps } from './Filepicker';
import { PageLoader } from './PageLoader';

/**
 * Jest moves the `jest.mock` calls above the imports. Its factories may refer to this variable
 * because of the `mock` prefix, and it is read only when the hook runs.
 */
const mockActionSheet = jest.fn();
jest.mock('@/ui/kit/actionSheet/useActionSheet', () => ({ useActionSheet: () => mockActionSheet }));
jest.mock('@/platform/photoPicker', () => ({ pickFromLibrary: jest.fn() }));
// The `small-` prefix shows in later expectations that a file has passed through the resizing.
jest.mock('@/platform/imageTools', () => ({
  resizeImage: jest.fn(async (uri: string) => ({ uri: `small-${uri}` })),
}));
jest.mock('@/services/backend/registry/files', () => ({ FilesApi: { fileControllerCreate: jest.fn() } }));

const upload = jest.mocked(FilesApi.fileControllerCreate);
const onChange = jest.fn();
const dispatchToast = jest.fn<void, Parameters<ToastsDispatch>>();

/**
 * `value` and `onChange` follow the spread, so they win over the props of a test; a given `value`
 * is just the initial state.
 */
function Field(props: Partial<FilepickerProps>) {
  const [value, setValue] = useState<FilepickerProps['value']>(props.value);
  return (
    <Filepicker
      label="Page"
      {...props}
      value={value}
      onChange={(next) => {
        onChange(next);
        setValue(next);
      }}
    />
  );
}
const show = (props: Partial<FilepickerProps>) => {
  // Each call of `show` has its own client, and a `gcTime` of 0 keeps finished mutations from
  // lingering after the test.
  const client = new QueryClient({ defaultOptions: { mutations: { ...queryConfig.mutations, gcTime: 0 } } });
  const wrap = (changed: Partial<FilepickerProps>) => (
    <QueryClientProvider client={client}>
      <ToastsDispatchContext value={dispatchToast}>
        <Field {...props} {...changed} />
      </ToastsDispatchContext>
    </QueryClientProvider>
  );
  const { rerender } = render(wrap({}));
  return (changed: Partial<FilepickerProps>) => rerender(wrap(changed));
};

/**
 * Counts numbered names, so it works for fields with `multiple`; the row that adds a photo has no
 * number.
 */
const tiles = () => screen.queryAllByLabelText(/^Page \d/).length;
/** Taps a tile, or "Page" to add one, and chooses an entry of the action sheet. */
const choose = async (name: string, entry: string, files: string[] = []) => {
  mockActionSheet.mockResolvedValue(entry);
  jest.mocked(pickFromLibrary).mockResolvedValue(
    files.map((uri) => ({
      uri,
      fileName: uri,
      type: 'image/png',
      width: 10,
      height: 10,
      fileSize: 1,
      duration: 0,
    })),
  );
  // The asynchronous `act` lets the promises from the action sheet to the upload run before the
  // test goes on.
  await act(async () => fireEvent.press(screen.getByLabelText(name)));
};

beforeEach(() => {
  // This clears the recorded calls but keeps the implementations, so the resizing mock still
  // works.
  jest.clearAllMocks();
  let count = 0;
  upload.mockImplementation(async () => ({ data: { id: `id-${(count += 1)}` } }) as never);
});

it('covers the screen from choosing a file until the field has its value', async () => {
  // Resizing hangs until this function is called, which leaves time to observe the loader.
  let finishResizing!: (image: never) => void;
  jest.mocked(resizeImage).mockReturnValueOnce(new Promise((resolve) => (finishResizing = resolve)));
  show({});
  await choose('Page', 'select', ['a']);
  expect(screen.UNSAFE_queryByType(PageLoader)).not.toBeNull();
  await act(async () => finishResizing({ uri: 'small-a' } as never));
  expect(onChange.mock.calls).toEqual([['id-1']]);
  expect(screen.UNSAFE_queryByType(PageLoader)).toBeNull();
});

it('uploads all files of a list again after each change', async () => {
  show({ multiple: true });
  await choose('Page', 'select', ['a', 'b']);
  await choose('Page', 'select', ['c']);
  // The second change sends `a` and `b` again together with `c`, hence three new ids.
  expect(onChange.mock.calls).toEqual([[['id-1', 'id-2']], [['id-3', 'id-4', 'id-5']]]);
  expect(upload).toHaveBeenLastCalledWith('users_documents', {
    uri: 'small-c',
    name: 'c',
    type: 'image/png',
  });
  await choose('Page 2', 'delete');
  // Deleting drops `id-4` and keeps the other ids; another upload would have produced `id-6`.
  expect(onChange).toHaveBeenLastCalledWith(['id-3', 'id-5']);
  expect(tiles()).toBe(2);
});

it('holds one photo, which can be replaced and deleted', async () => {
  show({});
  for (const [file, id] of [
    ['a', 'id-1'],
    ['b', 'id-2'],
  ] as const) {
    // In the second round a photo is attached, so the same name now belongs to its tile and the
    // tap replaces the photo.
    await choose('Page', 'select', [file]);
    expect(onChange).toHaveBeenLastCalledWith(id);
  }
  await choose('Page', 'delete');
  expect(onChange).toHaveBeenLastCalledWith(null);
});

// The online state is global and would leak into the next test.
afterEach(() => onlineManager.setOnline(true));

it.each([
  ['with', true],
  ['without', false],
])('restores the tiles and shows an error when an upload fails %s a network', async (_, isOnline) => {
  jest.spyOn(console, 'warn').mockImplementationOnce(() => undefined);
  show({ multiple: true });
  await choose('Page', 'select', ['a']);
  // Set after the first photo is uploaded, so just the second one meets the missing network.
  onlineManager.setOnline(isOnline);
  upload.mockRejectedValueOnce(new Error('refused'));
  await choose('Page', 'select', ['b']);
  expect(tiles()).toBe(1);
  expect(onChange).toHaveBeenCalledTimes(1);
  expect(dispatchToast).toHaveBeenCalledWith(expect.objectContaining({ message: 'Something went wrong' }));
});

it('passes the files to forms that upload them', async () => {
  show({ isReturnBinary: true });
  await choose('Page', 'select', ['a']);
  expect(onChange).toHaveBeenCalledWith({ uri: 'small-a', name: 'a', type: 'image/png' });
  expect(upload).not.toHaveBeenCalled();
});

it('uses the initial photos once, also when they arrive late', async () => {
  const rerender = show({ multiple: true });
  rerender({ initialAttachments: [{ uri: 'https://files/a.jpg' }] });
  expect(tiles()).toBe(1);
  rerender({ initialAttachments: [] });
  expect(tiles()).toBe(1);
  // The form field has never contained a list.
  await choose('Page 1', 'delete');
  expect(onChange).toHaveBeenCalledWith([]);
});

it.each([
  [{}, ['take', 'select', 'delete']],
  [{ fileSource: [0], isRemoveble: false }, ['take']],
  [{ limit: 0 }, ['delete']],
])('offers for an attached photo with %j: %j', async (props, entries) => {
  // With a photo attached, the tap opens the menu for editing; the one for adding has no delete
  // entry.
  show({ initialAttachments: [{ uri: 'a' }], ...props });
  await choose('Page', '');
  expect(mockActionSheet).toHaveBeenCalledWith(entries.map((id) => expect.objectContaining({ id })));
});
