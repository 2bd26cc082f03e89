import type { ExternalDealerResponse } from '@/api/users/ExternalDealersApi';
import { prettifyPhone } from '@/services/utils/phones';

import { ContactLink } from './ContactLink';
import { type DealerContactType, handleDealerContactPress } from './contactLinks';

export function DealerContactItem({ contact, type }: { contact: string; type: DealerContactType }) {
  const text = type === 'phone' ? prettifyPhone(contact) : contact;
  return <ContactLink text={text} onPress={() => handleDealerContactPress(contact, type)} />;
}

const shownTypes = ['website', 'phone', 'email'] as const;

export function DealerContactItems({ dealer }: { dealer: ExternalDealerResponse }) {
  return shownTypes.map((type) => {
    const contact = dealer[type];
    return contact ? <DealerContactItem key={type} contact={contact} type={type} /> : null;
  });
}
