/** Settles as the promise does, or rejects when that takes longer than `ms`; `label` names what was waited for. */
export function withTimeout<T>(promise: Promise<T>, ms: number, label: string): Promise<T> {
  return new Promise<T>((resolve, reject) => {
    const timer = setTimeout(() => reject(new Error(`${label}: timed out`)), ms);
    promise.then(resolve, reject).finally(() => clearTimeout(timer));
  });
}
