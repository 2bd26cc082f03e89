export interface PaymentOutcome {
  isPaid: boolean;
}

/** Texts in the provider's last URL that show the result of the payment. Case-sensitive. */
export interface PaymentMarkers {
  success: string;
  failure: string;
}

/** Matches a parameter whose value is a URL or a path, even if it was encoded several times. */
const ADDRESS_VALUE = /(:|%(25)*3A)(\/|%(25)*2F){2}|^[^=]*=(\/|%(25)*2F)/i;
const ADDRESS_NAME = /^[^=]*ur[il]=/i;

/** Removes the two return URLs, which the provider passes on from page to page long before the payment has ended. */
function removeReturnUrls(address: string): string {
  const [page = '', parameters = ''] = address.split(/[?#](.*)/s);
  const kept = [page];
  for (const parameter of parameters.split(/[&#]/)) {
    if (!ADDRESS_VALUE.test(parameter) && !ADDRESS_NAME.test(parameter)) kept.push(parameter);
    // The return URL was not encoded, so all following parameters may belong to it.
    else if (parameter.includes('?')) break;
  }
  return kept.join(' ');
}

/**
 * Returns a function that is called with each URL of a payment page and returns the result that the URL shows, once
 * per visit of the page. No result is final: after a failure the user may try again, and a bank's page may contain
 * "success" before the payment fails.
 */
export function createPaymentWatcher(openingAddress: string, { success, failure }: PaymentMarkers) {
  let lastAddress: string | undefined;

  return (address: string): PaymentOutcome | undefined => {
    const isNew = address !== lastAddress && address !== openingAddress;
    lastAddress = address;
    if (!isNew) return undefined;

    const ownPart = removeReturnUrls(address);
    const isPaid = ownPart.includes(success);
    return isPaid || ownPart.includes(failure) ? { isPaid } : undefined;
  };
}
