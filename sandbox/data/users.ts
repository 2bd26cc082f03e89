import type { BrandWord } from './brands';

export interface User {
  id: string;
  /** Eleven digits, starting with 7. */
  phone: string;
  isPhoneVerified: boolean;
  username: string;
  password: string;
  email: string;
  firstName: string;
  lastName: string;
  patronymic: string;
  /** The linked dealer-system client, or null. */
  dealerClientId: number | null;
}

/** A client of the dealer system. A person has one record for each brand. */
export interface DealerClient {
  id: number;
  brand: BrandWord;
  phone: string;
  /** The login that the dealer sends by SMS when a car is handed over. */
  login: string;
  password: string;
  firstName: string;
  lastName: string;
  patronymic: string;
  /** A company sees only the cars of the linked brand. */
  isFleet?: true;
  /** The access token contains an expired token of the dealer system. */
  hasExpiredToken?: true;
}

export const OWNER_ID = '6f0f5b1e-3a52-4a57-9d0e-0d6a3f1c0001';
export const FRIEND_ID = '6f0f5b1e-3a52-4a57-9d0e-0d6a3f1c0002';
export const FLEET_OWNER_ID = '6f0f5b1e-3a52-4a57-9d0e-0d6a3f1c0004';
export const CLUB_MEMBER_ID = '6f0f5b1e-3a52-4a57-9d0e-0d6a3f1c0005';

const fleetPerson = { phone: '79000000004', firstName: 'Фёдор', lastName: 'Парковый', patronymic: 'Ильич' };

export const fleetOwner: User = {
  ...fleetPerson,
  id: FLEET_OWNER_ID,
  isPhoneVerified: true,
  username: 'fedor.fleet',
  password: 'Garage-2026',
  email: 'fedor@example.com',
  dealerClientId: 51005,
};

/** The login can be the end of a VIN: that car then belongs to the client. */
export const fleetClients = {
  arvel: {
    ...fleetPerson,
    id: 51005,
    brand: 'arvel',
    login: '0001003',
    password: 'Dealer-2024',
    isFleet: true,
  },
  lunaro: {
    ...fleetPerson,
    id: 51006,
    brand: 'lunaro',
    login: 'fleet-lunaro',
    password: 'Dealer-2024',
    isFleet: true,
  },
} satisfies Record<string, DealerClient>;

const clubPerson = {
  phone: '79000000005',
  firstName: 'Тимур',
  lastName: 'Северов',
  patronymic: 'Русланович',
};

/** Has the community role "zez". */
export const clubMember: User = {
  ...clubPerson,
  id: CLUB_MEMBER_ID,
  isPhoneVerified: true,
  username: 'timur.north',
  password: 'Garage-2027',
  email: '',
  dealerClientId: 51007,
};

export const users: User[] = [
  {
    id: OWNER_ID,
    phone: '79000000001',
    isPhoneVerified: true,
    username: 'vera.roads',
    password: 'Garage-2024',
    email: 'vera@example.com',
    firstName: 'Вера',
    lastName: 'Дорожная',
    patronymic: 'Павловна',
    dealerClientId: 51001,
  },
  {
    id: FRIEND_ID,
    phone: '79000000002',
    isPhoneVerified: true,
    username: 'gleb_y25',
    password: 'Garage-2025',
    email: 'gleb@example.com',
    firstName: 'Глеб',
    lastName: 'Тихий',
    patronymic: 'Андреевич',
    dealerClientId: null,
  },
  fleetOwner,
  clubMember,
];

/**
 * The friend's client is not linked to an account yet. The last client has no account: the first sign-in with
 * the dealer login creates one and asks to verify the phone.
 */
export const dealerClients: DealerClient[] = [
  {
    id: 51001,
    brand: 'arvel',
    phone: '79000000001',
    login: 'owner-arvel',
    password: 'Dealer-2024',
    firstName: 'Вера',
    lastName: 'Дорожная',
    patronymic: 'Павловна',
  },
  {
    id: 51002,
    brand: 'lunaro',
    phone: '79000000001',
    login: 'owner-lunaro',
    password: 'Dealer-2024',
    firstName: 'Вера',
    lastName: 'Дорожная',
    patronymic: 'Павловна',
  },
  {
    id: 51004,
    brand: 'lunaro',
    phone: '79000000002',
    login: 'friend-lunaro',
    password: 'Dealer-2024',
    firstName: 'Глеб',
    lastName: 'Тихий',
    patronymic: 'Андреевич',
  },
  ...Object.values(fleetClients),
  {
    ...clubPerson,
    id: 51007,
    brand: 'arvel',
    login: 'club-arvel',
    password: 'Dealer-2024',
    hasExpiredToken: true,
  },
  {
    id: 51003,
    brand: 'tavrin',
    phone: '79000000003',
    login: 'dealer-tavrin',
    password: 'Dealer-2024',
    firstName: 'Инна',
    lastName: 'Ключевая',
    patronymic: 'Олеговна',
  },
];
