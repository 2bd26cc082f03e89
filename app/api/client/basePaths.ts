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
  /** Has no operations: screens use it to build URLs of pictures. */
  images: '/images',
} as const;

export type ServiceName = keyof typeof basePaths;
export type BasePath = (typeof basePaths)[ServiceName];
