export interface PaymentOutcome {
  isPaid: boolean;
}

/** Words by which the provider's last address tells how the payment has ended. Letter case counts. */
export interface PaymentMarkers {
  success: string;
  failure: string;
}

/** A scheme's "://" or a path's first slash, however often it was encoded. */
const ADDRESS_VALUE = /(:|%(25)*3A)(\/|%(25)*2F){2}|^[^=]*=(\/|%(25)*2F)/i;
const ADDRESS_NAME = /^[^=]*ur[il]=/i;

/** A provider carries both return addresses from page to page, long before anything is paid. */
function dropCarriedAddresses(address: string): string {
  const [page = '', parameters = ''] = address.split(/[?#](.*)/s);
  const kept = [page];
  for (const parameter of parameters.split(/[&#]/)) {
    if (!ADDRESS_VALUE.test(parameter) && !ADDRESS_NAME.test(parameter)) kept.push(parameter);
    // It was not encoded, so all that follows may be its own parameters.
    else if (parameter.includes('?')) break;
  }
  return kept.join(' ');
}

/**
 * Gives the judge of a payment page's addresses, which are fed to it as they come. It tells a result once for
 * each visit of its page. None is final: a refusal may be followed by another attempt, and a bank's page in
 * between may speak of a success before the payment is refused.
 */
export function createPaymentWatcher(openingAddress: string, { success, failure }: PaymentMarkers) {
  let lastAddress: string | undefined;

  return (address: string): PaymentOutcome | undefined => {
    const isNews = address !== lastAddress && address !== openingAddress;
    lastAddress = address;
    if (!isNews) return undefined;

    const ownPart = dropCarriedAddresses(address);
    const isPaid = ownPart.includes(success);
    return isPaid || ownPart.includes(failure) ? { isPaid } : undefined;
  };
}
