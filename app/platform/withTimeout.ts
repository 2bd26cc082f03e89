/** Rejects with "`label`: timed out" if the promise takes longer than `ms`. */
export function withTimeout<T>(promise: Promise<T>, ms: number, label: string): Promise<T> {
  return new Promise<T>((resolve, reject) => {
    const timer = setTimeout(() => reject(new Error(`${label}: timed out`)), ms);
    promise.then(resolve, reject).finally(() => clearTimeout(timer));
  });
}
