export const passwordFieldSettings = { type: 'password', maxLength: 20 } as const;
