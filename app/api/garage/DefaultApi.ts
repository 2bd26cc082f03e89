import { defineApi } from '@/api/client/defineApi';

import { accountOperations } from './accountOperations';
import { appealOperations } from './appealOperations';
import { calculatorOperations } from './calculatorOperations';
import { carOperations } from './carOperations';
import { communityOperations } from './communityOperations';
import { dealerOperations } from './dealerOperations';
import { partOperations } from './partOperations';
import { serviceOperations } from './serviceOperations';

/** The dealers' customer system. It identifies the client by the access token. */
export class DefaultApi extends defineApi('DefaultApi', '/garage', {
  ...carOperations,
  ...accountOperations,
  ...appealOperations,
  ...serviceOperations,
  ...calculatorOperations,
  ...dealerOperations,
  ...communityOperations,
  ...partOperations,
}) {}
