import type { SendProblemDto } from '@/api/telematics/SupportTelematicsApi';
import type { CustomerConfigDto } from '@/api/telematics/zeltoAccountRecords';
import type { ZAVEventRecord } from '@/api/telematics/zeltoVehicleRecords';

import type { Car } from '../cars';

/** The access code of all cars that are activated in the seeds. */
export const SEEDED_ACCESS_CODE = '246810';

/** Data of the telematics platform that does not belong to a single car. */
export const createZeltoPlatform = (cars: Car[]) => ({
  accountHolders: cars.flatMap(({ ownerId, telematics }) =>
    ownerId && telematics?.system === 'zelto' ? [ownerId] : [],
  ),
  tokens: [] as { token: string; userId: string }[],
  events: [] as ZAVEventRecord[],
  /** By user id. */
  configs: {} as Record<string, CustomerConfigDto>,
  problemReports: [] as (SendProblemDto & { fileTypes: string[] })[],
  lastAccessId: 0,
  lastZoneId: 100,
});

/** Permission groups and the range of their children's numbers. A child's id is both numbers joined: 2013. */
const groups: Record<number, [first: number, last: number]> = {
  201: [1, 3],
  202: [1, 1],
  203: [1, 3],
  204: [1, 16],
  205: [1, 2],
  206: [1, 3],
  207: [1, 3],
  208: [1, 2],
  209: [3, 9],
  210: [3, 7],
  211: [1, 1],
  212: [1, 0],
  213: [1, 0],
  214: [1, 8],
  215: [1, 2],
  216: [1, 0],
  230: [1, 15],
  301: [1, 2],
  401: [1, 1],
};

const grant = (id: number, parentId: number) => ({ id, parentId, state: 1 });

/** All permissions. The owner of a car has them. */
export const ownerPermissions = [
  ...[1, 2, 3, 4].map((id) => grant(id, 0)),
  grant(101, 1),
  ...Object.entries(groups).flatMap(([group, [first, last]]) => [
    grant(Number(group), Number(group[0])),
    ...Array.from({ length: last - first + 1 }, (_, index) =>
      grant(Number(`${group}${first + index}`), Number(group)),
    ),
  ]),
];

/** Functions that an owner can share, and their permission groups. The first is always shared. */
export const shareableFunctions = [
  { id: 1, name: 'Состояние автомобиля', chooseType: 1, groups: [101] },
  { id: 2, name: 'Центральный замок', chooseType: 0, groups: [203] },
  { id: 3, name: 'Запуск двигателя', chooseType: 0, groups: [201] },
  { id: 4, name: 'Климат', chooseType: 0, groups: [204, 208, 209, 210, 214, 215] },
  { id: 5, name: 'Окна, люк и багажник', chooseType: 0, groups: [205, 206, 207] },
  { id: 6, name: 'Поиск автомобиля', chooseType: 0, groups: [202, 211, 301] },
  { id: 7, name: 'Расписания', chooseType: 0, groups: [212, 213, 216, 230] },
] as const;
