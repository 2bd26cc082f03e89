import { defineCollectionApi, defineUnfilteredCollectionApi } from '@/api/client/defineCollectionApi';

import type { StockMedia } from './vehicleRecords';

export class ContentMediaApi extends defineUnfilteredCollectionApi<'Media', StockMedia>('Media') {}
export class ContentTaxonomyApi extends defineCollectionApi('Taxonomy') {}
