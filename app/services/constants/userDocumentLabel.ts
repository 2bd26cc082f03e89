/** Labels of the user's document types, the same in every language. "CTC" is written in Latin letters. */
export const userDocumentLabel = {
  sts: 'CTC',
  osago: 'ОСАГО',
  license_driver: 'Водительское удостоверение',
  casco: 'КАСКО',
  pts: 'ПТС',
} as const;
