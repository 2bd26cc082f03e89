import { defineApi } from '@/api/client/defineApi';
import { json, op, query } from '@/api/client/operation';

export interface ScoringStatistics {
  distanceKm?: number | null;
  maxSpeedKmH?: number | null;
  averageSpeedKmH?: number | null;
  numberOfTrips?: number | null;
  durationMin?: number | null;
  /** Litres. */
  fuelConsumptionPer100Km?: number | null;
  /** From 0 to 100. */
  score?: number | null;
}

export class ScoringApi extends defineApi('ScoringApi', '/telematics', {
  scoringControllerCheckScoring: op<[checkScoringBody: { unitId: string }], { isActive: boolean }>(
    'POST',
    '/v1/scoring/check-scoring',
    [json('checkScoringBody', 'required')],
    'secured',
  ),
  scoringControllerGetScoringStatistics: op<[filterUnitId: string], { data?: ScoringStatistics | null }>(
    'GET',
    '/v1/scoring/statistics',
    [query('filter[unitId]', 'required')],
    'secured',
  ),
}) {}
