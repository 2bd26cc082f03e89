import { QueryClient, QueryClientProvider } from '@tanstack/react-query';
import { act, renderHook } from '@testing-library/react-native';
import { useController } from 'react-hook-form';

import { pickChanged } from './pickChanged';
import { useRecordForm } from './useRecordForm';

type Values = { name: string; about: string; city: string };
type Records = (Partial<Values> | undefined)[];

function openForm(
  initialProps: Records,
  save: (values: Values, stored: Values) => Promise<unknown> = async () => undefined,
) {
  const client = new QueryClient();
  const { result, rerender } = renderHook(
    (records: Records) => {
      const editor = useRecordForm<Values>({
        empty: { name: '', about: '', city: '' },
        records,
        save,
        onSaved: () => undefined,
        onError: (_, form) => form.setError('root', { message: 'Refused' }),
      });
      const { control } = editor.form;
      const fields = {
        name: useController({ control, name: 'name' }).field,
        about: useController({ control, name: 'about' }).field,
      };
      return { ...editor, fields, error: editor.form.formState.errors.root?.message };
    },
    {
      initialProps,
      wrapper: ({ children }) => <QueryClientProvider client={client}>{children}</QueryClientProvider>,
    },
  );
  return {
    type: (field: 'name' | 'about', text: string) =>
      act(async () => result.current.fields[field].onChange(text)),
    load: (records: Records) => act(async () => rerender(records)),
    send: () => act(async () => result.current.send()),
    read: () => ({ ...result.current.form.getValues(), error: result.current.error }),
  };
}

test('a late record fills only fields that the user has not edited', async () => {
  const form = openForm([{ name: 'Vera' }, undefined]);
  await form.type('name', 'Verochka');
  await form.type('about', 'Typed');
  await form.load([{ name: 'Vera' }, { about: 'Stored', city: 'Tver' }]);
  expect(form.read()).toEqual({ name: 'Verochka', about: 'Typed', city: 'Tver' });
});

test('changed data updates only fields that the user has not edited', async () => {
  const form = openForm([{ name: 'Vera' }, { about: 'Stored' }]);
  await form.type('name', 'Verochka');
  await form.load([{ name: 'Vera' }, { about: 'Stored' }]);
  expect(form.read().name).toBe('Verochka');
  await form.load([{ name: 'Vera' }, { about: 'Newer' }]);
  expect(form.read()).toMatchObject({ name: 'Verochka', about: 'Newer' });
});

test('after a failed save, a refetch keeps input and message, and a late record still fills its fields', async () => {
  const form = openForm([{ name: 'Vera' }, { about: 'Stored' }, undefined], () =>
    Promise.reject(new Error()),
  );
  await form.type('name', 'Verochka');
  await form.type('about', 'Saved by the other service');
  await form.send();
  await form.load([{ name: 'Vera' }, { about: 'Saved by the other service' }, undefined]);
  await form.load([{ name: 'Vera' }, { about: 'Saved by the other service' }, { city: 'Tver' }]);
  expect(form.read()).toEqual({
    name: 'Verochka',
    about: 'Saved by the other service',
    city: 'Tver',
    error: 'Refused',
  });
});

test('only edited fields are sent, also when their record has changed on the server', async () => {
  const sent: Partial<Values>[] = [];
  const form = openForm([{ name: 'Vera', city: 'Tver' }, { about: 'Stored' }], async (...values) =>
    sent.push(pickChanged(...values)),
  );
  await form.type('name', 'Verochka');
  await form.load([{ name: 'Varya', city: 'Omsk' }, { about: 'Stored' }]);
  await form.send();
  expect(sent).toEqual([{ name: 'Verochka' }]);

  await form.load([{ name: 'Verochka', city: 'Omsk' }, { about: 'Stored' }]);
  await form.send();
  expect(sent.at(-1)).toEqual({});
});
