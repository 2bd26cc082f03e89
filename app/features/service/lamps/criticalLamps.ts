/*
 * Holds the texts of twelve lamps as static data, built once when the module loads. Seven
 * descriptions end with `contactDealerNow` and four with `contactDealerSoon`, so rewording either
 * constant changes all the entries that use it. Each entry carries its English and Russian texts
 * side by side, and the advice is inserted per language, `.en` into `en` and `.ru` into `ru`. The
 * compiler can't catch a mix-up there, because both are plain strings.
 */
import { contactDealerNow, contactDealerSoon, type Lamp } from './Lamp';

/**
 * In each tuple the name comes first and the description second; both are strings, so swapping
 * them still compiles. `icon` must be a key of `IconEnum`, so a misspelt one fails the type check.
 * Six entries leave `color` out and take the colour of the group: 'BrakeSystemMalfunction' does,
 * while 'EpcMalfunction' sets 'warning' for itself. The closing advice follows the entry and not
 * its colour: 'EpcMalfunction' is 'warning' yet says "at once", while 'AirbagsMalfunction' has no
 * override and says "at the first opportunity". 'Danger' uses neither constant; its mention of the
 * dealer is part of its own text and has to be edited here, in both languages.
 */
export const criticalLamps: Lamp[] = [
  {
    icon: 'BrakeSystemMalfunction',
    en: [
      'Brake system malfunction alarm',
      `The brake fluid is low or the brake system has a fault: the car may not stop as usual. Stop in a safe place and do not drive on. ${contactDealerNow.en}`,
    ],
    ru: [
      'Сигнализатор неисправности тормозной системы',
      `Низкий уровень тормозной жидкости или неисправность тормозов: автомобиль может не остановиться как обычно. Остановитесь в безопасном месте и не продолжайте движение. ${contactDealerNow.ru}`,
    ],
  },
  {
    icon: 'ParkingBrakeMalfunction',
    color: 'warning',
    en: [
      'Electric parking brake Malfunction Indicator (EPB)',
      `The electric parking brake has a fault and may not hold the car. Park on level ground only, with the selector in P. ${contactDealerSoon.en}`,
    ],
    ru: [
      'Индикатор неисправности электрического стояночного тормоза (EPB)',
      `Электрический стояночный тормоз неисправен и может не удержать автомобиль. Паркуйтесь только на ровной площадке, переведя селектор в положение P. ${contactDealerSoon.ru}`,
    ],
  },
  {
    icon: 'AirbagsMalfunction',
    en: [
      'Airbag System Malfunction Alarm (SRS)',
      `Lights up for a few seconds at the start. If it stays on or comes on while driving, the airbags and belt tensioners may not work in a collision. ${contactDealerSoon.en}`,
    ],
    ru: [
      'Сигнализатор неисправности подушек безопасности (SRS)',
      `Загорается на несколько секунд при запуске. Если он не гаснет или загорается в пути, подушки и преднатяжители ремней могут не сработать при столкновении. ${contactDealerSoon.ru}`,
    ],
  },
  {
    icon: 'BatteryMalfunction',
    en: [
      'Battery charging system malfunction alarm',
      `If it is on while the engine runs, the battery is not being charged and the engine may stall. Switch off what you do not need, stop in a safe place and call for assistance. ${contactDealerSoon.en}`,
    ],
    ru: [
      'Сигнализатор неисправности системы зарядки аккумулятора',
      `Если он горит при работающем двигателе, аккумулятор не заряжается и двигатель может заглохнуть. Выключите лишние потребители, остановитесь в безопасном месте и вызовите помощь. ${contactDealerSoon.ru}`,
    ],
  },
  {
    icon: 'CoolantOverheat',
    en: [
      'Engine coolant overheating alarm',
      `The engine is overheating. Stop in a safe place, switch the engine off and do not drive on. Never open the coolant cap while the engine is hot: the steam scalds. ${contactDealerNow.en}`,
    ],
    ru: [
      'Сигнализатор перегрева охлаждающей жидкости',
      `Двигатель перегревается. Остановитесь в безопасном месте, выключите двигатель и не продолжайте движение. Не открывайте крышку расширительного бачка, пока двигатель горячий: пар вызывает ожоги. ${contactDealerNow.ru}`,
    ],
  },
  {
    icon: 'EpcMalfunction',
    color: 'warning',
    en: [
      'Engine control System Malfunction Alarm (EPC)',
      `The electronic control of the engine’s power has a fault. The car may accelerate poorly or limit its speed, so do not overtake. ${contactDealerNow.en}`,
    ],
    ru: [
      'Сигнализатор неисправности системы управления двигателем (EPC)',
      `Неисправно электронное управление мощностью двигателя. Автомобиль может плохо разгоняться или ограничивать скорость, поэтому не обгоняйте. ${contactDealerNow.ru}`,
    ],
  },
  {
    icon: 'EngineMalfunction',
    color: 'warning',
    en: [
      'Engine malfunction alarm',
      `The engine or its exhaust system has a fault. If the lamp flashes or the engine runs roughly, stop in a safe place and switch it off. ${contactDealerNow.en}`,
    ],
    ru: [
      'Сигнализатор неисправности двигателя',
      `Неисправен двигатель или система выпуска. Если сигнализатор мигает или двигатель работает с перебоями, остановитесь в безопасном месте и выключите его. ${contactDealerNow.ru}`,
    ],
  },
  {
    icon: 'GearboxMalfunction',
    color: 'warning',
    en: [
      'Gearbox malfunction alarm',
      `The gearbox has a fault or is too hot, and may stop changing gear. Stop in a safe place and move the selector to P. ${contactDealerNow.en}`,
    ],
    ru: [
      'Сигнализатор неисправности коробки передач',
      `Коробка передач неисправна или перегрелась и может перестать переключаться. Остановитесь в безопасном месте и переведите селектор в положение P. ${contactDealerNow.ru}`,
    ],
  },
  {
    icon: 'SteeringWheelMalfunction',
    color: 'warning',
    en: [
      'Electric Power Steering Malfunction Indicator (EPS)',
      `The power steering has a fault, and the wheel may become much heavier. Hold it firmly, slow down and stop in a safe place. ${contactDealerNow.en}`,
    ],
    ru: [
      'Индикатор неисправности электроусилителя руля (EPS)',
      `Усилитель неисправен, и руль может стать намного тяжелее. Держите его крепко, снизьте скорость и остановитесь в безопасном месте. ${contactDealerNow.ru}`,
    ],
  },
  {
    icon: 'LowOilPressure',
    en: [
      'Engine oil low pressure alarm',
      `The oil pressure is too low, which can ruin the engine within minutes. Stop in a safe place, switch the engine off and do not drive on, even if the oil level is right. ${contactDealerNow.en}`,
    ],
    ru: [
      'Сигнализатор низкого давления моторного масла',
      `Давление масла слишком низкое: это может разрушить двигатель за считаные минуты. Остановитесь в безопасном месте, выключите двигатель и не продолжайте движение, даже если уровень масла в норме. ${contactDealerNow.ru}`,
    ],
  },
  {
    icon: 'AntiCollisionMalfunction',
    en: [
      'Collision warning system malfunction alarm',
      `The system has a fault and will neither warn of an obstacle nor brake for it. Clean the radar and the windshield in front of the camera. ${contactDealerSoon.en}`,
    ],
    ru: [
      'Сигнализатор неисправности системы предупреждения о столкновении',
      `Система неисправна: она не предупредит о препятствии и не затормозит. Очистите радар и ветровое стекло перед камерой. ${contactDealerSoon.ru}`,
    ],
  },
  {
    icon: 'Danger',
    color: 'danger',
    en: [
      'Danger alarm',
      'One of the car’s systems needs your attention. Read the message on the instrument cluster and follow it; if in doubt, stop in a safe place and contact an authorised dealer.',
    ],
    ru: [
      'Сигнализатор опасности',
      'Одна из систем автомобиля требует внимания. Прочитайте сообщение на панели приборов и следуйте ему; если сомневаетесь, остановитесь в безопасном месте и свяжитесь с официальным дилером.',
    ],
  },
];
