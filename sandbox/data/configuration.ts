import type { AppConfig } from '@/services/constants/appConfig';

import { CERTIFICATE_SERVICE_CATEGORY } from './service/service';
import { shopRootCategories } from './shop/shop';
import { tariffs } from './telematics/tariffs';

/** The remote app configuration. Its ids refer to other seeds. */
export const appConfig: AppConfig = {
  shopReferralTermsPDF: '/documents/referral-terms.pdf',
  certificateServiceCategory: CERTIFICATE_SERVICE_CATEGORY,
  shopCategoryBrandIds: {
    ARVEL: { driver: shopRootCategories.arvelDriver, vehicle: shopRootCategories.arvelVehicle },
    LUNARO: { driver: shopRootCategories.lunaroDriver, vehicle: shopRootCategories.lunaroVehicle },
  },
  jobsEstimateTime: { activate_telematics: 8, activate_vidod_card: 4 },
  tariffsDetailsList: tariffs.map(({ code, name, duration, services }) => ({
    id: code,
    name,
    details: { duration: duration ?? 'MONTH', description: services.join(';') },
  })),
  zirirActivationStatus: { isAvailable: true },
};

/** Content blocks by name. They are sent as JSON text. */
export const contentBlocks: Record<string, unknown> = {
  ContestModal: {
    title: 'Розыгрыш для владельцев',
    description: 'Расскажите о своей поездке и выиграйте приз',
  },
  BuyTelematics: { rootCategoryId: shopRootCategories.arvelVehicle, name: 'Телематика' },
  carConcierge: {
    phone: '+7 (800) 000-00-06',
    list: [
      {
        title: 'Позвоните консьержу',
        description: 'Назовите номер автомобиля и адрес, с которого его нужно забрать.',
      },
      {
        title: 'Передайте ключи',
        description: 'Водитель приедет в назначенное время и примет автомобиль по акту.',
      },
      {
        title: 'Получите автомобиль после сервиса',
        description: 'Мы вернём его чистым и расскажем, что было сделано.',
      },
    ],
  },
};
