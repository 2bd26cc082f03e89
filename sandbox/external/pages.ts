/*
 * Serves short sample web pages below one path prefix. The first segment after the prefix selects
 * the content, which is wrapped in a common frame with the style and a footer. The contents are
 * put together once, when the module loads, and the car paint page is the exception with its own
 * route and drawing function.
 */
import type { FastifyInstance } from 'fastify';

import { drawCarPaintPage } from './carPaintPage';
import { policies, type Policy } from '../data/policies';

const STYLE = `
:root { color-scheme: light dark }
body { margin: 24px 16px; background: #fff; color: #293038; font: 16px/1.5 system-ui, sans-serif }
h2 { font-size: 22px; line-height: 1.25 }
ol { padding-left: 24px }
li { margin-bottom: 8px }
footer { margin-top: 32px; color: #7f8496; font-size: 14px }
@media (prefers-color-scheme: dark) { body { background: #1a1e24; color: #e9ebee } }`;

const article = (title: string, text: string) => `<h2>${title}</h2><p>${text}</p>`;
/**
 * Runs while the module loads, so a policy type that is missing from the data stops the start and
 * not just one page.
 */
const policy = (wanted: Policy['type']) => policies.find(({ type }) => type === wanted)!.data;

const HOME = article('ARVEL и LUNARO', 'Модели, цены и адреса дилеров на сайте марок.');

/** By the first segment of the path. All pages of a site look the same. */
const sites = new Map([
  ['privacy', policy('privacy')],
  ['shop', policy('shop')],
  ['sales', policy('bonuses')],
  ['app-store', article('A&amp;L', 'Приложение для владельцев ARVEL и LUNARO в магазине приложений.')],
  ['car-paint-terms', article('Условия оклейки', 'Точную стоимость дилер назовёт после осмотра кузова.')],
  ['gift-cards', article('Подарочные карты', 'Картой можно оплатить обслуживание и аксессуары у дилера.')],
  ['manual', article('Руководство пользователя', 'Начните с гаража: добавьте автомобиль и выберите дилера.')],
]);

/**
 * The content is inserted as HTML, so special characters have to be entities already, as in
 * "A&amp;L".
 */
const drawPage = (content: string) => `<!doctype html>
<html lang="ru"><meta name="viewport" content="width=device-width"><title>A&amp;L</title><style>${STYLE}</style>
${content}<footer>Это краткий образец. В выпущенном приложении здесь открывается настоящая страница.</footer></html>`;

export function addPageRoutes(app: FastifyInstance): void {
  // The router prefers this exact path to the wildcard below, whatever the order of registration.
  app.get('/pages/website/car-paint', (_request, reply) =>
    reply.type('text/html; charset=utf-8').send(drawCarPaintPage()),
  );
  app.get('/pages/*', (request, reply) => {
    const { '*': path = '' } = request.params as { '*'?: string };
    // "shop/terms/1" selects "shop". An empty or unknown segment falls back to the home page.
    const [site = ''] = path.split('/');
    return reply.type('text/html; charset=utf-8').send(drawPage(sites.get(site) ?? HOME));
  });
}
