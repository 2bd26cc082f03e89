export const SARACardForm = { NUMBER_1: 1, NUMBER_2: 2 } as const;
export type SARACardForm = (typeof SARACardForm)[keyof typeof SARACardForm];
