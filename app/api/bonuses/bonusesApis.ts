import { BonusesApi } from './BonusesApi';

export const bonusesApis = [BonusesApi];
