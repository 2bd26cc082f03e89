/** A phone has no keys of its own to type a PIN with. */
export function useDigitKeys(_addDigit: (digit: string) => void, _deleteDigit: () => void): void {}
