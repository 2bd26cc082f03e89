/*
 * Holds ten lamps that mostly report what is switched on or off, such as lights and driving aids,
 * each with its English and Russian texts. The descriptions are plain strings without the shared
 * dealer sentences, so an edit to those constants changes nothing here. `Lamp` is imported as a
 * type only, which leaves no import at run time. The entries are constant data, with no state and
 * no set-up call needed before reading them.
 */
import type { Lamp } from './Lamp';

/**
 * Five entries set their own `color` and the other five take that of the group. 'HighBeam' uses
 * 'primary500' and 'AutoLights' 'PrimaryText', while 'TailFogLights', 'AntiCollision' and
 * 'AntiCollisionDisabled' use 'warning'. An entry has room for one colour only, so a lamp that
 * changes colour explains this in its text: 'Ldw' describes both the green and the yellow state.
 * 'Ldw' also spells out its own advice to visit a dealer, which must be kept in step by hand with
 * `contactDealerSoon`. The fault of the collision warning system is a separate entry,
 * 'AntiCollisionMalfunction', in `criticalLamps`.
 */
export const informationalLamps: Lamp[] = [
  {
    icon: 'Lights',
    en: [
      'Marker light indicator',
      'The marker lights are on, together with the lighting of the number plate and the instruments.',
    ],
    ru: [
      'Индикатор габаритных огней',
      'Включены габаритные огни, а вместе с ними подсветка номерного знака и приборов.',
    ],
  },
  {
    icon: 'TurningLights',
    en: [
      'Turn indicator lights',
      'An arrow flashes with the turn signal of its side; both flash with the hazard lights. Unusually fast flashing means that a lamp has failed.',
    ],
    ru: [
      'Индикаторы указателей поворота',
      'Стрелка мигает вместе с указателем поворота своей стороны, обе стрелки — при аварийной сигнализации. Учащённое мигание означает, что одна из ламп не работает.',
    ],
  },
  {
    icon: 'HighBeam',
    color: 'primary500',
    en: [
      'High beam indicator',
      'The high beam is on. Dip it in good time, so as not to dazzle oncoming drivers or those ahead.',
    ],
    ru: [
      'Индикатор дальнего света',
      'Включён дальний свет фар. Заранее переключайтесь на ближний, чтобы не ослеплять встречных и попутных водителей.',
    ],
  },
  {
    icon: 'FogLights',
    en: [
      'Fog light indicator',
      'The front fog lights are on. They light the road close ahead in fog, rain and snow.',
    ],
    ru: [
      'Индикатор противотуманных фар',
      'Включены передние противотуманные фары. Они освещают дорогу перед автомобилем в туман, дождь и снегопад.',
    ],
  },
  {
    icon: 'TailFogLights',
    color: 'warning',
    en: [
      'Rear fog lights indicator',
      'The rear fog lights are on. Use them only in poor visibility: in clear weather they dazzle the drivers behind.',
    ],
    ru: [
      'Индикатор задних противотуманных фонарей',
      'Включены задние противотуманные фонари. Пользуйтесь ими только при плохой видимости: в ясную погоду они слепят тех, кто едет сзади.',
    ],
  },
  {
    icon: 'AutoLights',
    color: 'PrimaryText',
    en: [
      'Indicator of the automatic headlight control system',
      'The automatic control of the headlights is on. The car changes between high and low beam by the traffic and the light around it.',
    ],
    ru: [
      'Индикатор системы автоматического управления фарами',
      'Включено автоматическое управление фарами. Автомобиль сам переключает дальний и ближний свет, следя за движением и освещением.',
    ],
  },
  {
    icon: 'AutoHold',
    en: [
      'AUTO HOLD indicator',
      'After a stop the car holds itself without the brake pedal, and moves off when you press the accelerator. Before you get out, select P and apply the parking brake.',
    ],
    ru: [
      'Индикатор AUTO HOLD',
      'После остановки автомобиль удерживается на месте без педали тормоза и трогается при нажатии на газ. Прежде чем выйти, переведите селектор в P и включите стояночный тормоз.',
    ],
  },
  {
    icon: 'AntiCollision',
    color: 'warning',
    en: [
      'Collision warning system indicator',
      'The collision warning system is on. When the lamp flashes, an obstacle ahead is dangerously close: brake.',
    ],
    ru: [
      'Индикатор системы предупреждения о столкновении',
      'Система предупреждения о столкновении включена. Если индикатор мигает, препятствие впереди опасно близко: тормозите.',
    ],
  },
  {
    icon: 'AntiCollisionDisabled',
    color: 'warning',
    en: [
      'Collision warning system shutdown indicator',
      'The collision warning system is switched off and will not warn of an obstacle. You can switch it on in the car’s settings.',
    ],
    ru: [
      'Индикатор отключения системы предупреждения о столкновении',
      'Система предупреждения о столкновении выключена и не сообщит о препятствии. Включить её можно в настройках автомобиля.',
    ],
  },
  {
    icon: 'Ldw',
    en: [
      'Lane Change Warning System Malfunction Alarm (LDW)',
      'Green shows that the system sees the road markings and will warn you when the car leaves its lane. If it turns yellow and stays so with a clean windshield, the system has a fault: visit an authorised dealer at the first opportunity.',
    ],
    ru: [
      'Сигнализатор неисправности системы предупреждения о выезде из полосы (LDW)',
      'Зелёный цвет означает, что система видит разметку и предупредит о выезде из полосы. Если сигнализатор стал жёлтым и не гаснет при чистом ветровом стекле, система неисправна: при первой возможности обратитесь к официальному дилеру.',
    ],
  },
];
