/*
 * Serves a page whose content comes from an encrypted URL parameter. readVisitor decrypts the
 * parameter into a JSON object, and writePage turns that into HTML in the chosen language and
 * colours. If decryption or parsing fails, readVisitor returns undefined and the route answers
 * 400.
 */
import type { FastifyInstance } from 'fastify';
import { sm4 } from 'sm-crypto';

import { TELEMATICS_PAGE_KEY } from '../settings';

const words = {
  en: { title: 'Data and subscriptions', plan: 'Remote control', traffic: 'Data this month: 3.2 of 10 GB' },
  ru: { title: 'Трафик и подписки', plan: 'Удалённое управление', traffic: 'Трафик за месяц: 3,2 из 10 ГБ' },
};

/**
 * Replaces each special sign by its character code, such as 60 for the less-than sign. Names and
 * values from the URL both pass through it before they reach the table.
 */
const escapeHtml = (value: unknown) =>
  String(value).replace(/[&<>"']/g, (sign) => `&#${sign.charCodeAt(0)};`);

/** Reads the raw URL, because a query parser would turn "+" in the encrypted text into a space. */
function readVisitor(url: string): Record<string, unknown> | undefined {
  // Percent signs are not decoded either, so the base64 text must stand in the URL as it is.
  const cipherText = /[?&]data=([^&]*)/.exec(url)?.[1] ?? '';
  const toHex = (text: string, encoding: BufferEncoding) => Buffer.from(text, encoding).toString('hex');
  try {
    // sm4 takes hex for both arguments, but the text arrives as base64 and the key is plain text.
    const text = sm4.decrypt(toHex(cipherText, 'base64'), toHex(TELEMATICS_PAGE_KEY, 'utf8'));
    return JSON.parse(text) as Record<string, unknown>;
  } catch {
    return undefined;
  }
}

function writePage(visitor: Record<string, unknown>): string {
  const language = visitor.lang === 'ru' ? 'ru' : 'en';
  const { title, plan, traffic } = words[language];
  const [ground, ink] = visitor.skin === 'dark' ? ['#1A1E26', '#F2F4F8'] : ['#FFFFFF', '#1A1E26'];
  const rows = Object.entries(visitor).map(
    ([name, value]) => `<tr><td style="opacity: .6">${escapeHtml(name)}<td>${escapeHtml(value)}`,
  );
  return `<!doctype html>
<html lang="${language}"><meta name="viewport" content="width=device-width"><title>${title}</title>
<body style="font-family: sans-serif; margin: 24px; background: ${ground}; color: ${ink}">
<h2>${title}</h2><h3>${plan}</h3><p>${traffic}</p><progress value="3.2" max="10" style="width: 100%"></progress>
<table style="margin-top: 24px; border-spacing: 0 8px; width: 100%">${rows.join('')}</table></body></html>`;
}

/** The telematics provider's subscription page. The user data is in its URL. */
export function addServicePageRoutes(app: FastifyInstance): void {
  app.get('/pages/telematics*', (request, reply) => {
    const visitor = readVisitor(request.url);
    if (!visitor) return reply.code(400).type('text/plain').send('The parameter "data" cannot be decrypted.');
    return reply.type('text/html; charset=utf-8').send(writePage(visitor));
  });
}
