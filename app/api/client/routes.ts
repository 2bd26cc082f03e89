import { type ServiceName, basePaths } from './basePaths';
import type { ApiDefinition } from './defineApi';
import type { HttpMethod, Parameter } from './operation';

export interface Route {
  service: ServiceName;
  group: string;
  operation: string;
  method: HttpMethod;
  /** With the service's prefix: "/forms/v1/csi/{wid}". */
  path: string;
  parameters: readonly Parameter[];
}

const services = Object.keys(basePaths) as ServiceName[];

/** What a stand-in server needs to answer the operations of the given API classes. */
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
