/*
 * Holds fifteen lamps that ask the driver to do something or to watch the car, again as constant
 * data with both languages in each entry. Four descriptions, those of 'AutoLightWarning',
 * 'AbsMalfunction', 'Esp' and 'ParticleFilterMalfunction', are template strings that end with
 * `contactDealerSoon`; the sentence is copied in when the module loads. The other eleven are plain
 * strings, because the driver can act without a dealer or because the advice depends on a
 * condition. None uses the urgent `contactDealerNow`.
 */
import { contactDealerSoon, type Lamp } from './Lamp';

/**
 * Eight entries take the colour of the group and seven override it: 'red300' for both seat belts,
 * the parking brake and the speed limit, 'primary500' for 'CoolantTemp', 'green200' for
 * 'ParticleFilter' and 'danger' for 'ParticleFilterMalfunction'. Related lamps stay separate
 * entries because colour and advice differ: 'ParticleFilter' asks for a steady drive, its
 * malfunction for a dealer. 'ParkingBrakeWarning' and 'AirPressureMalfunction' name the dealer
 * inside a conditional sentence, so a change to `contactDealerSoon` doesn't reach them. A new text
 * needs a space before the inserted constant, since neither constant starts with one.
 */
export const warningLamps: Lamp[] = [
  {
    icon: 'AutoLightWarning',
    en: [
      'Malfunction indicator of the automatic headlight control system',
      `The automatic control of the headlights has a fault. Switch the lights and the high beam by hand. ${contactDealerSoon.en}`,
    ],
    ru: [
      'Индикатор неисправности системы автоматического управления фарами',
      `Автоматическое управление фарами неисправно. Включайте фары и переключайте дальний свет вручную. ${contactDealerSoon.ru}`,
    ],
  },
  {
    icon: 'WasherFluidWarning',
    en: [
      'Washer fluid low level indicator',
      'Little fluid is left in the washer tank. Top it up with one that suits the season.',
    ],
    ru: [
      'Индикатор низкого уровня омывающей жидкости',
      'В бачке омывателя осталось мало жидкости. Долейте жидкость, подходящую для сезона.',
    ],
  },
  {
    icon: 'FrontSeatbeltWarning',
    color: 'red300',
    en: [
      'Driver/front passenger seat belt unbuckled alarm',
      'The driver or the front passenger has not fastened the seat belt. Once the car moves, a chime sounds until the belt is fastened.',
    ],
    ru: [
      'Сигнализатор непристёгнутого ремня водителя или переднего пассажира',
      'Водитель или передний пассажир не пристёгнут. В движении звучит сигнал, пока ремень не будет пристёгнут.',
    ],
  },
  {
    icon: 'RearSeatbeltWarning',
    color: 'red300',
    en: [
      'Rear seatbelt unbuckled alarm',
      'A seat belt on the rear seat is not fastened. Make sure that every passenger is buckled up before you set off.',
    ],
    ru: [
      'Сигнализатор непристёгнутого ремня заднего пассажира',
      'На заднем сиденье не пристёгнут ремень. Перед поездкой убедитесь, что пристёгнуты все пассажиры.',
    ],
  },
  {
    icon: 'ParkingBrakeWarning',
    color: 'red300',
    en: [
      'Electric parking brake indicator (EPB)',
      'The electric parking brake is applied. If the lamp flashes or stays on after you have released the brake, do not set off, and contact an authorised dealer.',
    ],
    ru: [
      'Индикатор электрического стояночного тормоза (EPB)',
      'Электрический стояночный тормоз включён. Если индикатор мигает или не гаснет после выключения тормоза, не начинайте движение и свяжитесь с официальным дилером.',
    ],
  },
  {
    icon: 'AbsMalfunction',
    en: [
      'Anti-lock braking system (ABS) malfunction alarm',
      `The anti-lock system has a fault, so the wheels may lock under hard braking. If the red brake alarm is on as well, stop in a safe place and do not drive on. ${contactDealerSoon.en}`,
    ],
    ru: [
      'Сигнализатор неисправности антиблокировочной системы (ABS)',
      `Антиблокировочная система неисправна: при резком торможении колёса могут заблокироваться. Если горит и красный сигнализатор тормозной системы, остановитесь в безопасном месте и не продолжайте движение. ${contactDealerSoon.ru}`,
    ],
  },
  {
    icon: 'Esp',
    en: [
      'Dynamic Stabilization System (ESP) alarm',
      `Flashes while the system keeps the car from skidding: slow down. A steady light means that the system has a fault. ${contactDealerSoon.en}`,
    ],
    ru: [
      'Сигнализатор системы динамической стабилизации (ESP)',
      `Мигает, когда система удерживает автомобиль от заноса: снизьте скорость. Постоянное свечение означает неисправность системы. ${contactDealerSoon.ru}`,
    ],
  },
  {
    icon: 'EspDisabled',
    en: [
      'Dynamic Stabilization System (ESP) shutdown indicator',
      'The stabilization system is switched off and will not help in a skid. Switch it on again as soon as you are out of deep snow, sand or mud.',
    ],
    ru: [
      'Индикатор отключения системы динамической стабилизации (ESP)',
      'Система стабилизации выключена и не поможет при заносе. Включите её снова, как только выберетесь из глубокого снега, песка или грязи.',
    ],
  },
  {
    icon: 'LowFuel',
    en: [
      'Minimum fuel level indicator',
      'Only the reserve is left in the tank. Refuel at the nearest station: running dry can damage the fuel pump.',
    ],
    ru: [
      'Индикатор минимального уровня топлива',
      'В баке остался только резерв. Заправьтесь на ближайшей станции: работа без топлива может повредить топливный насос.',
    ],
  },
  {
    icon: 'CoolantTemp',
    color: 'primary500',
    en: [
      'Engine warm-up mode indicator',
      'The engine is still cold. Avoid high revs and hard acceleration until the lamp goes out.',
    ],
    ru: [
      'Индикатор режима прогрева двигателя',
      'Двигатель ещё холодный. Избегайте высоких оборотов и резких разгонов, пока индикатор не погаснет.',
    ],
  },
  {
    icon: 'AirPressureMalfunction',
    en: [
      'Tire pressure monitoring system malfunction alarm',
      'The pressure in a tire is wrong, or the monitoring system has a fault. Stop in a safe place and check all tires. If the lamp stays on with the right pressure, visit an authorised dealer at the first opportunity.',
    ],
    ru: [
      'Сигнализатор неисправности системы контроля давления в шинах',
      'Давление в одной из шин не в норме или система контроля неисправна. Остановитесь в безопасном месте и проверьте все шины. Если при нормальном давлении сигнализатор не гаснет, при первой возможности обратитесь к официальному дилеру.',
    ],
  },
  {
    icon: 'Rest',
    en: [
      'Driver fatigue indicator',
      'You have been driving for a long time, or your steering shows signs of tiredness. Stop in a safe place and take a rest.',
    ],
    ru: [
      'Индикатор усталости водителя',
      'Вы давно за рулём или в манере вождения заметна усталость. Остановитесь в безопасном месте и отдохните.',
    ],
  },
  {
    icon: 'SpeedLimit',
    color: 'red300',
    en: [
      'Speeding indicator',
      'The car is going faster than the limit that has been set. Slow down, and the lamp goes out.',
    ],
    ru: [
      'Индикатор превышения скорости',
      'Автомобиль движется быстрее заданного ограничения. Снизьте скорость, и индикатор погаснет.',
    ],
  },
  {
    icon: 'ParticleFilter',
    color: 'green200',
    en: [
      'Gasoline Engine Particulate filter indicator (GPF) (for some versions of the car)',
      'Soot has gathered in the particulate filter, and it needs to clean itself. Drive at a steady speed on an open road, within the speed limit, until the lamp goes out.',
    ],
    ru: [
      'Индикатор сажевого фильтра бензинового двигателя (GPF) (для некоторых версий автомобиля)',
      'В фильтре накопилась сажа, и ему нужно очиститься. Двигайтесь по свободной дороге с постоянной разрешённой скоростью, пока индикатор не погаснет.',
    ],
  },
  {
    icon: 'ParticleFilterMalfunction',
    color: 'danger',
    en: [
      'Gasoline Engine Diesel Particulate Filter Malfunction Detector (GPF) (for some versions of the car)',
      `The particulate filter is clogged or has a fault, and cannot clean itself. The engine may lose power. ${contactDealerSoon.en}`,
    ],
    ru: [
      'Сигнализатор неисправности сажевого фильтра бензинового двигателя (GPF) (для некоторых версий автомобиля)',
      `Сажевый фильтр засорён или неисправен и не может очиститься сам. Мощность двигателя может снизиться. ${contactDealerSoon.ru}`,
    ],
  },
];
