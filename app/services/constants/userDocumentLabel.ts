/** The same in all languages. "CTC" is written with Latin letters. */
export const userDocumentLabel = {
  sts: 'CTC',
  osago: 'ОСАГО',
  license_driver: 'Водительское удостоверение',
  casco: 'КАСКО',
  pts: 'ПТС',
} as const;
