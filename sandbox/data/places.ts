/*
 * Lists the places that a map search can find: invented ones around each of the main cities, and
 * every dealer as a car service. The towns get no invented places, only their dealers.
 */
import { cities, dealers } from './dealers';

export interface Place {
  id: string;
  name: string;
  /** The search word for this kind of place. */
  category: string;
  address: string;
  latitude: number;
  longitude: number;
}

/** Search words of the quick search on the car's map. */
const kinds = [
  { category: 'Стоянки', names: ['Парковка у сквера', 'Паркинг «Ярус»', 'Стоянка у вокзала'] },
  {
    category: 'Станции зарядки электромобилей',
    names: ['Зарядка «Искра»', 'Зарядка «Ток»', 'Зарядка у рынка'],
  },
  { category: 'Заправки', names: ['АЗС «Капля»', 'АЗС «Бак»', 'АЗС «Попутная»'] },
  { category: 'Автотовары', names: ['Магазин «Запаска»', 'Магазин «Дворник»'] },
  { category: 'Кафе', names: ['Кафе «Привал»', 'Пекарня «Тёплый хлеб»'] },
];

/**
 * Separate from the `streets` that dealers.ts exports for the address search.
 */
const streets = ['Садовая улица', 'Вокзальная улица', 'Заречный проезд', 'Кленовая аллея', 'Южное шоссе'];

const DEGREES_PER_STEP = 0.011;

/**
 * For kind 1 and name 2 in Moscow both remainders are 4, so both offsets are 0 and "Зарядка у
 * рынка" lies exactly in the centre, at "Кленовая аллея, 40". Offsets run from -4 to 4 steps. Ids
 * contain positions, so reordering `kinds` or its names changes them.
 */
export const places: Place[] = [
  ...cities.flatMap((city) =>
    kinds.flatMap(({ category, names }, kind) =>
      names.map((name, index) => ({
        id: `place-${city.id}-${kind}-${index}`,
        name,
        category,
        address: `${city.name}, ${streets[(kind + index) % streets.length]}, ${kind * 9 + index * 14 + 3}`,
        // Spread around the centre, so that no two places have the same position.
        latitude: city.latitude + DEGREES_PER_STEP * (((kind * 3 + index * 5) % 9) - 4),
        longitude: city.longitude + DEGREES_PER_STEP * 1.7 * (((kind * 5 + index * 4) % 9) - 4),
      })),
    ),
  ),
  ...dealers.map((dealer) => ({
    id: `place-${dealer.pointId}`,
    name: dealer.name,
    category: 'Автосервис',
    address: dealer.address,
    latitude: dealer.latitude,
    longitude: dealer.longitude,
  })),
];
