import { type ServiceName, basePaths } from './basePaths';
import type { ApiDefinition } from './defineApi';
import type { HttpMethod, Parameter } from './operation';

export interface Route {
  service: ServiceName;
  group: string;
  operation: string;
  method: HttpMethod;
  /** With the base path of the service: "/forms/v1/csi/{wid}". */
  path: string;
  parameters: readonly Parameter[];
}

const services = Object.keys(basePaths) as ServiceName[];

/** The routes of these API classes, for a mock server. */
export function routesOf(apis: readonly { definition: ApiDefinition }[]): Route[] {
  return apis.flatMap(({ definition: { group, basePath, operations } }) =>
    Object.entries(operations).map(([operation, { method, path, parameters }]) => ({
      service: services.find((service) => basePaths[service] === basePath)!,
      group,
      operation,
      method,
      path: basePath + path,
      parameters,
    })),
  );
}
