import { defineApi } from '@/api/client/defineApi';
import { op } from '@/api/client/operation';

/** Not used by the app. */
export class ShopImportsApi extends defineApi('ShopImportsApi', '/shop', {
  shopImportControllerCreateCategory: op('PUT', '/v1/import/index-category'),
  shopImportControllerCreateIndex: op('PUT', '/v1/import/index'),
  shopImportControllerImportCategories: op('GET', '/v1/import/import-categories'),
  shopImportControllerImportProducts: op('GET', '/v1/import/import-products'),
}) {}
