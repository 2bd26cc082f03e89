/** Rejects with "`label`: timed out" when the promise has not settled within `ms`. */
export function withTimeout<T>(promise: Promise<T>, ms: number, label: string): Promise<T> {
  return new Promise<T>((resolve, reject) => {
    const timer = setTimeout(() => reject(new Error(`${label}: timed out`)), ms);
    promise.then(resolve, reject).finally(() => clearTimeout(timer));
  });
}
