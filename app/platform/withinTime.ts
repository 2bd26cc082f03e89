/** Rejects when the promise has not settled in time: an SDK that forgets its callback must not hold the app up. */
export function withinTime<T>(promise: Promise<T>, milliseconds: number, service: string): Promise<T> {
  return new Promise((resolve, reject) => {
    const timer = setTimeout(() => reject(new Error(`${service} did not answer in time`)), milliseconds);
    promise.then(resolve, reject).finally(() => clearTimeout(timer));
  });
}
