/*
 * Answers the requests that go to other services: place search, address suggestions, dealer files
 * and a document viewer. The handlers read the shared sandbox data, filter it and reshape it into
 * the response of the service concerned, and they change none of it. Requests that cannot be
 * answered end in a thrown Refusal with the HTTP status. The helpers below the routes are pure
 * apart from reading those lists.
 */
import type { FastifyInstance } from 'fastify';

import type { BrandCode } from '../data/brands';
import { cities, dealers, findCity, streets } from '../data/dealers';
import { type Place, places } from '../data/places';
import { logisticStatuses } from '../data/stock/stock';
import { readJson } from '../http/body';
import { Refusal } from '../Refusal';

/** Third-party services that the app calls directly, without the backend. */
export function addExternalRoutes(app: FastifyInstance): void {
  app.get('/geosearch/v1/', (request) => {
    const { text = '', bbox, results = '10' } = request.query as Record<string, string | undefined>;
    // An absent text becomes an empty string, which is contained in any name, so it filters
    // nothing. An absent box does not filter either.
    const found = places.filter((place) => matches(place, text) && isInside(place, bbox));
    return {
      type: 'FeatureCollection',
      features: found.slice(0, Number(results)).map(toFeature),
    };
  });

  app.post('/address-suggestions', async (request) => {
    if (!request.headers.authorization?.startsWith('Token ')) {
      throw new Refusal(403, { message: 'A token is required' });
    }
    return { suggestions: suggestAddresses(String(readJson(request).query ?? '')) };
  });

  app.get('/stock-static/assets/data/:file', (request) => {
    const { file } = request.params as { file: string };
    // "dealerships_lunaro.json" gives the kind "dealerships" and the suffix "_lunaro". Without a
    // match the empty array leaves both undefined, and the next line refuses the request.
    const [, kind, suffix] = /^(dealerships|vincities)(_lunaro)?\.json$/.exec(file) ?? [];
    if (!kind) throw new Refusal(404, { message: 'No such file' });
    return kind === 'dealerships' ? listDealerships(suffix ? 302 : 301) : listWarehouses();
  });

  app.get('/document-viewer/gview', (request, reply) => {
    const { url = '' } = request.query as { url?: string };
    if (!/^https?:\/\//.test(url)) throw new Refusal(400, { message: 'The URL of a document is required' });
    // Replaces the characters that would end the attribute or start a tag with numeric entities:
    // "&" becomes "&#38;". The browser turns them back when it reads src, so the query of the
    // document URL survives.
    const address = url.replace(/[&"<>]/g, (letter) => `&#${letter.charCodeAt(0)};`);
    return reply.type('text/html; charset=utf-8').send(
      `<!doctype html><html lang="ru"><meta name="viewport" content="width=device-width"><title>Документ</title>
<body style="margin:0"><iframe src="${address}" title="Документ" style="border:0;width:100%;height:100vh"></iframe></body></html>`,
    );
  });
}

function matches({ name, category, address }: Place, text: string): boolean {
  const wanted = text.trim().toLowerCase();
  return [name, category, address].some((value) => value.toLowerCase().includes(wanted));
}

/** `bbox` is "longitude,latitude~longitude,latitude": two opposite corners. */
function isInside({ latitude, longitude }: Place, bbox?: string): boolean {
  if (!bbox) return true;
  // "37.3,55.5~37.9,56" gives west 37.3, south 55.5, east 37.9 and north 56, so the south-western
  // corner has to come first. Numbers left out at the end fall back to the edge of the world.
  const [west = -180, south = -90, east = 180, north = 90] = bbox.split(/[,~]/).map(Number);
  return longitude >= west && longitude <= east && latitude >= south && latitude <= north;
}

/**
 * GeoJSON puts longitude before latitude, unlike the order of the fields here.
 */
const toFeature = ({ id, name, category, address, latitude, longitude }: Place) => ({
  type: 'Feature',
  geometry: { type: 'Point', coordinates: [longitude, latitude] },
  properties: {
    name,
    description: address,
    CompanyMetaData: { id, name, address, Categories: [{ name: category }] },
  },
});

/** Parses "city street house" as users type it. An unknown street is kept unchanged. */
function suggestAddresses(query: string) {
  const words = query.trim().split(/\s+/).filter(Boolean);
  if (words.length < 2) return [];
  // "Казань Малиновая 7" gives house 7. Without a final word that starts with a digit the house is
  // 1. The number has to be removed before the street is joined from the remaining words.
  const house = /^\d/.test(words.at(-1)!) ? words.pop()! : '1';
  const first = words.shift() ?? '';
  // Only the first word counts as the city, and the beginning of a name is enough. An unknown city
  // stays as typed.
  const city = cities.find(({ name }) => name.toLowerCase().startsWith(first.toLowerCase()))?.name ?? first;
  const typed = words.join(' ');
  // For "Казань 7" no street words remain, and the empty text matches all known streets.
  const known = streets.filter((street) => street.toLowerCase().includes(typed.toLowerCase()));
  return (known.length > 0 ? known : [typed]).map((street) => ({
    value: `г ${city}, ${street}, д ${house}`,
    data: { city, settlement_with_type: null, street, house },
  }));
}

function listDealerships(brandId: BrandCode) {
  return dealers
    .filter(({ brandIds }) => brandIds.includes(brandId))
    .map((dealer) => {
      // The address has to be "city, street, house". The first part is skipped because the city
      // comes from cityId. The street is then split into its name and type, so "Малиновая улица"
      // gives "Малиновая" and "улица".
      const [, street = '', house = ''] = dealer.address.split(', ');
      const [name, type] = street.split(' ');
      return {
        id: dealer.pointId,
        name: dealer.name,
        address: {
          city: { name: findCity(dealer.cityId).name },
          streetTypeFull: type,
          street: name,
          house,
          latitude: dealer.latitude,
          longitude: dealer.longitude,
        },
        contacts: [{ phone: dealer.phone, email: `point${dealer.pointId}@example.com` }],
      };
    });
}

const listWarehouses = () => ({
  warehouses: logisticStatuses.map(({ id, cities: cityNames, dealers: pointIds }) => ({
    id: { prod: id, dev: id },
    cities: cityNames,
    dealers: pointIds,
  })),
});
