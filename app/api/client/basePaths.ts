/** Path prefix of each backend service below `API_URL`. */
export const basePaths = {
  content: '/content',
  users: '/users',
  forms: '/forms',
  bonuses: '/bonuses',
  notifications: '/notifications',
  payments: '/payments',
  sales: '/sales',
  garage: '/garage',
  telematics: '/telematics',
  stock: '/stock',
  shop: '/shop',
  community: '/community',
  files: '/files',
  videos: '/videos',
  offerForms: '/offer-forms',
  /** No operations: screens build picture addresses from it. */
  images: '/images',
} as const;

export type ServiceName = keyof typeof basePaths;
export type BasePath = (typeof basePaths)[ServiceName];
