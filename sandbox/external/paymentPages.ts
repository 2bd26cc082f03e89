/*
 * Draws the pages of the payment provider as plain HTML strings, without changing the payment. The
 * caller passes the step separately from the payment, because a page may show something other than
 * the stored status. The common frame holds the title and amount, drawStep fills in what the user
 * can do next, and the forms and links lead back to the payment routes.
 */
import type { Payment } from './payments';

/**
 * Makes text fit for element content and for attributes in double quotes: a quote becomes "&#34;".
 */
const escape = (text: string) => text.replace(/[&"<>]/g, (letter) => `&#${letter.charCodeAt(0)};`);

const STYLE = `
body { margin: 0; padding: 24px 16px; background: #f1f3f8; color: #293038; font: 16px/1.4 system-ui, sans-serif; text-align: center }
main { padding: 24px; border-radius: 20px; background: #fff }
h1 { margin: 4px 0 24px; font-size: 32px }
h2 { margin: 0; font-size: 20px }
p { margin: 0; color: #6b7280 }
.card { margin-bottom: 24px; padding: 20px; border-radius: 16px; background: linear-gradient(135deg, #3683f6, #1d3f8f); color: #fff; text-align: left }
.card b { display: block; margin: 48px 0 4px; font-size: min(18px, 4.4vw); letter-spacing: 1px; white-space: nowrap }
button, a { display: block; box-sizing: border-box; width: 100%; margin-top: 12px; padding: 16px; border: 0; border-radius: 16px; background: #f1f3f8; color: inherit; font: inherit; font-weight: 600; text-decoration: none; cursor: pointer }
button:first-of-type { background: #293038; color: #fff }
@media (prefers-color-scheme: dark) {
  body, button, a { background: #252a36; color: #e9ebee }
  main { background: #1a1e24 }
  p { color: #9aa1ad }
  button:first-of-type { background: #e9ebee; color: #1a1e24 }
}`;

/**
 * The Language type comes from the keys of this object. Both languages need the same words, since
 * drawStep reads them without a fallback.
 */
const wordsByLanguage = {
  en: {
    title: 'Payment',
    bank: 'Sandbox Bank',
    note: 'No money is moved',
    pay: 'Pay',
    decline: 'Decline',
    confirm: 'Confirm by code',
    confirmed: 'The code is right',
    paid: 'Paid',
    declined: 'Declined',
    retry: 'Try again',
  },
  ru: {
    title: 'Оплата',
    bank: 'Демо-банк',
    note: 'Деньги не списываются',
    pay: 'Оплатить',
    decline: 'Отклонить',
    confirm: 'Подтвердить кодом',
    confirmed: 'Код верный',
    paid: 'Оплачено',
    declined: 'Платёж отклонён',
    retry: 'Попробовать ещё раз',
  },
};

type Language = keyof typeof wordsByLanguage;

/** "confirmed": the bank has accepted the code, but the payment can still be declined. */
type Step = Payment['status'] | 'confirmed';

/**
 * The paid step is final and offers no action. The declined step links to the payment URL, where
 * the buttons appear again. Open and confirmed share one form and differ only in the last line: a
 * link to the code check, or the note that the code was right.
 */
function drawStep(payment: Payment, step: Step, language: Language): string {
  const words = wordsByLanguage[language];
  if (step === 'paid') return `<h2>${words.paid}</h2>`;
  if (step === 'declined')
    return `<h2>${words.declined}</h2><a href="${escape(payment.url)}">${words.retry}</a>`;
  // The payment URL ends in a query with the return URLs, so a suffix has to go after its path:
  // "/pay/7?successUrl=..." has to give "/pay/7/decline".
  const { pathname } = new URL(payment.url);
  // Both buttons submit the same form, and formaction sends each to its own route. Confirming is a
  // plain link, since it changes no status.
  return `<div class="card">${words.bank}<b>0000 0000 0000 0000</b>${words.note}</div>
<form method="post"><button formaction="${pathname}/pay">${words.pay}</button>
<button formaction="${pathname}/decline">${words.decline}</button></form>
${step === 'confirmed' ? `<p>${words.confirmed}</p>` : `<a href="${pathname}/3ds/success">${words.confirm}</a>`}`;
}

/** Each page sends its URL to the parent window: browsers hide the URL of a cross-origin frame. */
export const drawPaymentPage = (payment: Payment, step: Step, language: Language): string => `<!doctype html>
<html lang="${language}"><meta name="viewport" content="width=device-width"><title>${wordsByLanguage[language].title}</title><style>${STYLE}</style>
<main><p>${escape(payment.title)}</p><h1>${escape(payment.amount.toLocaleString('ru'))} ₽</h1>
${drawStep(payment, step, language)}</main>
<script>parent.postMessage({ location: location.href }, '*')</script></html>`;
