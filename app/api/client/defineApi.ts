import defaultHttp, { type AxiosInstance, type AxiosResponse } from 'axios';

import type { BasePath } from './basePaths';
import type { Configuration, RequestOptions } from './Configuration';
import type { Operation, OperationTable } from './operation';
import { type RequestArgs, buildRequest } from './requestBuilder';
import { type RequestFunction, createRequestFunction, operationServerMap } from './requestFunction';
import { registerSecretParameters } from './secretParameters';

export class BaseAPI {
  readonly basePath: string;

  constructor(
    readonly configuration: Configuration | undefined,
    basePath: string,
    readonly http: AxiosInstance,
  ) {
    this.basePath = configuration?.basePath ?? basePath;
  }
}

/** The signature of an operation. Its last argument are optional settings of this request. */
type Callable<Op, Kind extends 'request' | 'sender' | 'response'> =
  Op extends Operation<infer Args, infer Body>
    ? (
        ...args: [...Args, options?: RequestOptions]
      ) => Promise<
        { request: RequestArgs; sender: RequestFunction<Body>; response: AxiosResponse<Body> }[Kind]
      >
    : never;

export type RequestBuilder<Table> = { [Name in keyof Table]: Callable<Table[Name], 'request'> };
export type FunctionalLayer<Table> = { [Name in keyof Table]: Callable<Table[Name], 'sender'> };
export type ApiMethods<Table> = { [Name in keyof Table]: Callable<Table[Name], 'response'> };

type ApiArguments = [configuration?: Configuration, basePath?: string, http?: AxiosInstance];

type ApiLayers<Group extends string, Table> = {
  readonly [Name in `${Group}${'ParamCreator' | 'AxiosParamCreator'}`]: (
    configuration?: Configuration,
  ) => RequestBuilder<Table>;
} & { readonly [Name in `${Group}Fp`]: (configuration?: Configuration) => FunctionalLayer<Table> } & {
  readonly [Name in `${Group}Factory`]: (...args: ApiArguments) => ApiMethods<Table>;
};

export interface ApiDefinition {
  readonly group: string;
  readonly basePath: BasePath;
  readonly operations: OperationTable;
}

export interface ApiClass<Group extends string, Table> {
  new (...args: ApiArguments): BaseAPI & ApiMethods<Table>;
  readonly definition: ApiDefinition & { readonly operations: Table };
  /** The generated functions behind the class: `const { BonusesApiFp } = BonusesApi.layers`. */
  readonly layers: ApiLayers<Group, Table>;
}

/** Creates an API class from a table of operations. `group` must equal the name of the class. */
export function defineApi<Group extends string, Table extends OperationTable>(
  group: Group,
  basePath: BasePath,
  operations: Table,
): ApiClass<Group, Table> {
  const names = Object.keys(operations);
  Object.values(operations).forEach(registerSecretParameters);
  const eachOperation = <Value>(make: (name: string) => Value) =>
    Object.fromEntries(names.map((name) => [name, make(name)]));

  const build = (name: string, args: readonly unknown[], configuration?: Configuration) =>
    buildRequest(name, operations[name]!, args, configuration);

  const prepare = async (name: string, args: readonly unknown[], configuration?: Configuration) => {
    const request = await build(name, args, configuration);
    const server = operationServerMap[basePath]?.[`${group}.${name}`]?.[configuration?.serverIndex ?? 0];
    const send = createRequestFunction(request, defaultHttp, basePath, configuration);
    return (http?: AxiosInstance, base?: string) => send(http, server?.url ?? base);
  };

  class Api extends BaseAPI {
    static readonly definition = { group, basePath, operations };

    static readonly layers = {
      [`${group}ParamCreator`]: requestBuilder,
      [`${group}AxiosParamCreator`]: requestBuilder,
      [`${group}Fp`]: (configuration?: Configuration) =>
        eachOperation(
          (name) =>
            (...args: unknown[]) =>
              prepare(name, args, configuration),
        ),
      [`${group}Factory`]: (configuration?: Configuration, base?: string, http?: AxiosInstance) =>
        eachOperation(
          (name) =>
            async (...args: unknown[]) =>
              (await prepare(name, args, configuration))(http, base),
        ),
    };

    constructor(configuration?: Configuration, base: string = basePath, http: AxiosInstance = defaultHttp) {
      super(configuration, base, http);
    }
  }

  function requestBuilder(configuration?: Configuration) {
    return eachOperation(
      (name) =>
        (...args: unknown[]) =>
          build(name, args, configuration),
    );
  }

  for (const name of names) {
    Object.defineProperty(Api.prototype, name, {
      configurable: true,
      writable: true,
      async value(this: BaseAPI, ...args: unknown[]) {
        return (await prepare(name, args, this.configuration))(this.http, this.basePath);
      },
    });
  }
  return Api as unknown as ApiClass<Group, Table>;
}
