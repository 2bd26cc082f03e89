/*
 * Draws the bank page of a payment as one HTML string with its styles inside. `drawPaymentPage`
 * adds the title and amount, and `drawStep` picks the part below them. Nothing here changes the
 * payment: the buttons post to addresses below its own path.
 */
import type { Payment } from './payments';

/**
 * "<" becomes "&#60;". Single quotes stay as they are, so attributes with escaped text need double
 * quotes.
 */
const escape = (text: string) => text.replace(/[&"<>]/g, (letter) => `&#${letter.charCodeAt(0)};`);

/**
 * The first button gets the dark main style, so the order of the buttons in the form matters.
 */
const STYLE = `
body { margin: 0; padding: 24px 16px; background: #f1f3f8; color: #293038; font: 16px/1.4 system-ui, sans-serif; text-align: center }
main { padding: 24px; border-radius: 20px; background: #fff }
h1 { margin: 4px 0 24px; font-size: 32px }
h2 { margin: 0; font-size: 20px }
p { margin: 0; color: #6b7280 }
.card { margin-bottom: 24px; padding: 20px; border-radius: 16px; background: linear-gradient(135deg, #3683f6, #1d3f8f); color: #fff; text-align: left }
.card b { display: block; margin: 48px 0 4px; font-size: 18px; letter-spacing: 2px }
button, a { display: block; box-sizing: border-box; width: 100%; margin-top: 12px; padding: 16px; border: 0; border-radius: 16px; background: #f1f3f8; color: inherit; font: inherit; font-weight: 600; text-decoration: none; cursor: pointer }
button:first-of-type { background: #293038; color: #fff }`;

/**
 * `step` decides what is shown, not `payment.status`. A value other than "paid" or "declined"
 * shows the form.
 */
function drawStep(payment: Payment, step: Payment['status']): string {
  if (step === 'paid') return '<h2>Paid</h2>';
  if (step === 'declined') return `<h2>Declined</h2><a href="${escape(payment.url)}">Try again</a>`;
  // With the path alone, the form posts to the origin that served the page. `payment.url` must be
  // absolute, or `new URL` throws.
  const { pathname } = new URL(payment.url);
  return `<div class="card">Sandbox Bank<b>0000 0000 0000 0000</b>No money is moved</div>
<form method="post"><button formaction="${pathname}/pay">Pay</button>
<button formaction="${pathname}/decline">Decline</button></form>`;
}

/** Each page tells its parent window where it is: a browser would hide that from the app. */
export const drawPaymentPage = (payment: Payment, step: Payment['status']): string => `<!doctype html>
<html lang="en"><meta name="viewport" content="width=device-width"><title>Payment</title><style>${STYLE}</style>
<main><p>${escape(payment.title)}</p><h1>${escape(payment.amount.toLocaleString('ru'))} ₽</h1>
${drawStep(payment, step)}</main>
<script>parent.postMessage({ location: location.href }, '*')</script></html>`;
