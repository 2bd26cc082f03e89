import type { FrontendApi } from '@ory/kratos-client';
import axios, { type AxiosInstance, type AxiosRequestConfig, type InternalAxiosRequestConfig } from 'axios';

import { withTimeout } from '@/platform/withTimeout';
import { mindboxInterceptor } from '@/services/backend/steps/mindboxInterceptor';
import { rejectWebPages } from '@/services/backend/steps/rejectWebPages';
import { buildConfig } from '@/services/config/buildConfig';
import { API_FLOW_TYPE, FLOW_TYPE_HEADER_KEY, SESSION_TOKEN_HEADER_KEY } from '@/services/constants/protocol';
import { localizedStrings } from '@/services/locale/localizedStrings';
import { aLogger } from '@/services/logger/aLogger';
import { storage } from '@/services/storage/storage';

import { IDENTITY_TIMEOUT_MS } from './identityTimeout';
import type {
  DealerLogin,
  IdentityLoginResult,
  IdentityTraits,
  IdentityUser,
  PhoneLogin,
  SignUpBody,
  VerificationCompletion,
  VerificationFlowInfo,
} from './identityTypes';
import { clearCookies } from '../signOut/clearCookies';
import { LOGOUT_STEP_TIMEOUT } from '../signOut/logoutStepTimeout';
import { getAuthUrl } from '../tokens/authorizeUrl';

/**
 * Client of the identity service. Each method sends one request and does not convert its errors. The session token
 * of a password login is stored encrypted and sent with every later request.
 */
export class IDPClient {
  private flows: Promise<FrontendApi> | undefined;

  constructor(
    private readonly baseUrl: string = buildConfig.REACT_HYDRA_URL,
    readonly httpInstance: AxiosInstance = axios,
  ) {
    httpInstance.interceptors.request.use(this.addSessionToken);
    httpInstance.interceptors.request.use(mindboxInterceptor);
  }

  private readonly addSessionToken = (request: InternalAxiosRequestConfig) => {
    const token = storage.sessionToken.get();
    if (token) request.headers.set(SESSION_TOKEN_HEADER_KEY, token);
    return request;
  };

  set sessionToken(token: string | null) {
    if (token) storage.sessionToken.set(token);
    else storage.sessionToken.clear();
  }

  clearSessionToken = (): void => storage.sessionToken.clear();

  patchIdentity = (traits: IdentityTraits) => this.send<unknown>('PATCH', '/api/profile', { data: traits });

  getIsPhoneAvailable = (phone: string) =>
    this.send<boolean>('GET', '/api/profile/phone/is-available', { params: { phone } });

  getIsUsernameAvailable = (username: string) =>
    this.send<boolean>('GET', '/api/profile/username/is-available', { params: { username } });

  postPhoneChangeRequest = (body: { phone: string }) =>
    this.send<VerificationFlowInfo>('POST', '/api/profile/phone/request', { data: body });

  patchIdentityPhone = (body: { flowId: string; code: string }) =>
    this.send<{ newPhone: string }>('PATCH', '/api/profile/phone/complete', { data: body });

  /** Status 204: the account was already deleted. */
  deleteAccount = () => this.send<unknown>('DELETE', '/api/profile/delete');

  /**
   * Starts an authorization and follows its redirects. The final URL contains the login challenge or, with
   * `isWithSession` and an existing session, the authorization code.
   */
  createLoginRequest = async (isWithSession = false) => {
    const address = getAuthUrl(localizedStrings.getLanguage(), buildConfig.REACT_HYDRA_AUDIENCE);
    const headers = isWithSession ? {} : { [FLOW_TYPE_HEADER_KEY]: API_FLOW_TYPE };
    return this.httpInstance.get<unknown>(address, { headers });
  };

  createLoginFlow = async () =>
    rejectWebPages(await (await this.getFlows()).createNativeLoginFlow({ aal: 'aal1', refresh: true }));

  completePhoneLoginFlow = (body: PhoneLogin, signal?: AbortSignal) => this.logIn('/api/login', body, signal);

  createSignUpFlow = async () => rejectWebPages(await (await this.getFlows()).createNativeRegistrationFlow());

  completeSignUpFlow = (body: SignUpBody) =>
    this.send<{ user: { id: string } }>('POST', '/api/signup', { data: body });

  createVerificationFlow = (body: { userId: string }) =>
    this.send<VerificationFlowInfo>('POST', '/api/verify/request', { data: body });

  completeVerificationFlow = async (body: VerificationCompletion) => {
    const token = storage.sessionToken.get();
    const response = await this.send<unknown>('POST', '/api/verify/complete', { data: body });
    // The cookie contains the new session. The token belongs to an earlier one, maybe of another user. A token that was
    // stored during the request belongs to a user who has signed in meanwhile.
    if (storage.sessionToken.get() === token) this.clearSessionToken();
    return response;
  };

  completeDealerLoginFlow = (body: DealerLogin, signal?: AbortSignal) =>
    this.logIn('/api/login/dealer', body, signal);

  /**
   * Ends the identity session. Deletes the cookies and the session token even if the request fails or times out,
   * and then rejects.
   */
  logout = async (): Promise<void> => {
    const token = storage.sessionToken.get();
    // Abort after the timeout: a late request could end a newer session.
    const abort = new AbortController();
    try {
      await withTimeout(this.endSession(token, abort.signal), LOGOUT_STEP_TIMEOUT, 'Identity logout');
    } finally {
      abort.abort();
      await clearCookies();
      if (storage.sessionToken.get() === token) this.clearSessionToken();
    }
  };

  requestRecoverAccess = (params: { phone: string }) =>
    this.send<{ userId: string }>('GET', '/api/recover', { params });

  changePassword = (body: { password: string }) =>
    this.send<unknown>('PUT', '/api/profile/password', { data: body });

  getUserListByPhones = (body: { phones: string[] }) =>
    this.send<IdentityUser[]>('POST', '/api/users/many-by-phone-list', { data: body });

  getUserByPhone = (phone: string) =>
    this.send<IdentityUser>('GET', '/api/users/by-phone', { params: { phone } });

  /** `lsId`: the client's id in the dealer system, absent until it is set. */
  getProfileInfo = () => this.send<{ lsId?: string }>('GET', '/api/profile');

  setLSId = (lsId: string) => this.send<unknown>('POST', '/api/profile/update-ls-id', { data: { lsId } });

  /** `userId` is required but ignored: the service reads the user from the token. */
  linkLS = (brand: string) =>
    this.send<unknown>('POST', '/api/profile/link-ls', { data: { userId: '', brand } });

  requestBrandChange = (brand: string) =>
    this.send<unknown>('POST', '/api/profile/request-brand-change', { data: { brand } });

  private async send<Body>(method: string, path: string, request: AxiosRequestConfig = {}) {
    const url = this.baseUrl + path;
    // Not an interceptor: the response to `createLoginRequest` is an HTML page.
    return rejectWebPages(await this.httpInstance.request<Body>({ ...request, method, url }));
  }

  private async logIn(path: string, body: PhoneLogin | DealerLogin, signal?: AbortSignal) {
    const response = await this.send<IdentityLoginResult>('POST', path, { data: body, signal });
    if (response.data && 'sessionToken' in response.data) this.sessionToken = response.data.sessionToken;
    return response;
  }

  private async endSession(token: string | undefined, signal: AbortSignal): Promise<void> {
    if (token) {
      aLogger.info('Processing native logout...');
      const flows = await this.getFlows();
      await flows.performNativeLogout({ performNativeLogoutBody: { session_token: token } }, { signal });
    } else {
      aLogger.info('Processing common logout...');
      await this.httpInstance.get(`${this.baseUrl}/logout`, { signal });
    }
  }

  /** Imported when first used: the library is large and only needed for signing in. */
  private getFlows() {
    this.flows ??= import('@ory/kratos-client').then(
      ({ Configuration, FrontendApi: Flows }) =>
        new Flows(
          new Configuration({
            basePath: this.baseUrl,
            baseOptions: { withCredentials: true, maxRedirects: -1, timeout: IDENTITY_TIMEOUT_MS },
          }),
        ),
    );
    // The next call retries a failed import.
    this.flows.catch(() => {
      this.flows = undefined;
    });
    return this.flows;
  }
}
