/** Only the browser version supports a physical keyboard. */
export function useDigitKeys(_addDigit: (digit: string) => void, _deleteDigit: () => void): void {}
