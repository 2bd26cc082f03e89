import { act, renderHook } from '@testing-library/react-native';
import { useForm } from 'react-hook-form';

import type { RequestResponse } from '@/api/sales/requestRecords';
import { SalesApi } from '@/services/backend/registry/sales';

import { getAddCarDefaults } from './addCarForm';
import { useVinCheck } from './useVinCheck';

const VIN = 'xavx12e47n0000777';

async function setUp() {
  const responses: ((data: RequestResponse) => void)[] = [];
  jest
    .spyOn(SalesApi, 'v1CheckInfoValidateVinNumberGet')
    .mockImplementation(() => new Promise((resolve) => responses.push((data) => resolve({ data } as never))));
  const { result } = await renderHook(() => {
    const form = useForm({ defaultValues: getAddCarDefaults() });
    return { form, check: useVinCheck(form) };
  });
  return {
    type: (text: string) =>
      act(async () => {
        result.current.form.setValue('vIN', text);
        result.current.check.handleVinChange();
      }),
    respond: (index: number, data: RequestResponse) => act(async () => responses[index]!(data)),
    read: () => {
      const { form, check } = result.current;
      return { vin: form.getValues('vIN'), info: check.info, error: check.error };
    },
  };
}

beforeEach(() => void jest.spyOn(console, 'warn').mockImplementation());
afterEach(() => jest.restoreAllMocks());

it.each([
  [{ UserInfo: 'XAVX12E47N0000777 X12' }, { vin: 'XAVX12E47N0000777', info: 'XAVX12E47N0000777 X12' }],
  [{ UserInfo: 'Found X12' }, { vin: VIN, info: 'Found X12' }],
  [
    { UserInfo: 'XAVX12E47N0000777 X12', ErrorInfo: 'Sold' },
    { vin: VIN, error: 'Sold' },
  ],
  [{}, { vin: VIN }],
])('for the response %j, shows %j', async (data, shown) => {
  const { type, respond, read } = await setUp();
  await type(VIN);
  await respond(0, data);
  expect(read()).toEqual(shown);
});

it.each([VIN.slice(0, -1), `${VIN}8`])(
  'ignores a late response after the text has changed to %s',
  async (newer) => {
    const { type, respond, read } = await setUp();
    await type(VIN);
    await type(newer);
    await respond(0, { UserInfo: 'XAVX12E47N0000777 X12' });
    expect(read()).toEqual({ vin: newer });
  },
);
