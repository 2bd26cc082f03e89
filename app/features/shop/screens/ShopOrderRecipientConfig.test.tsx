import { act, fireEvent, render, screen } from '@testing-library/react-native';

import { localizedStrings } from '@/services/locale/localizedStrings';

import { ShopOrderRecipientConfig } from './ShopOrderRecipientConfig';
import { initialShopOrderInfo, type ShopOrderRecipient } from '../draft/shopOrderInfo';
import { ShopOrderInfoContext } from '../draft/useShopOrderInfo';

jest.mock('@/ui/kit/headers/ModalTopBar', () => ({ ModalTopBar: () => null }));
jest.mock('@/navigation/useAppNavigation', () => ({
  useAppNavigation: () => ({ addListener: jest.fn(), canGoBack: () => true, isFocused: () => false }),
}));

const { common, profile } = localizedStrings;
const recipient: ShopOrderRecipient = {
  lastName: 'Last',
  firstName: 'First',
  patronymic: 'Middle',
  phone: '+7 (900) 000-00-01',
  email: 'old@example.com',
  contactWay: 'phone',
  isAutoLoaded: true,
};

it.each([
  ['', profile.phone, true],
  ['', profile.email, false],
  ['me@example.com', profile.email, true],
  ['me@example', profile.email, false],
  ['me@example.comic', profile.phone, false],
])('the e-mail "%s" with the contact way %s is saved: %s', async (email, way, isSaved) => {
  const setInfo = jest.fn();
  await render(
    <ShopOrderInfoContext value={{ info: { ...initialShopOrderInfo, recipient }, setInfo }}>
      <ShopOrderRecipientConfig />
    </ShopOrderInfoContext>,
  );
  await act(async () => fireEvent.changeText(screen.getByDisplayValue(recipient.email), email));
  await act(async () => fireEvent.press(screen.getByRole('radio', { name: way })));
  await act(async () => fireEvent.press(screen.getByText(common.save)));
  expect(setInfo).toHaveBeenCalledTimes(Number(isSaved));
});
