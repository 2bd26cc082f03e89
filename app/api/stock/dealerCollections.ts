import { defineCollectionApi } from '@/api/client/defineCollectionApi';

export class ContentDealersCitiesApi extends defineCollectionApi('DealersCities') {}
export class ContentDealersCountriesApi extends defineCollectionApi('DealersCountries') {}
export class ContentDealersDealersApi extends defineCollectionApi('DealersDealers') {}
export class ContentDealersDealershipsApi extends defineCollectionApi('DealersDealerships') {}
export class ContentDealersIdentifiersApi extends defineCollectionApi('DealersIdentifiers') {}
