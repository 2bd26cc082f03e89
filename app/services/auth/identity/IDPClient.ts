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

import { IDENTITY_TIME_LIMIT } from './identityTimeLimit';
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
 * The identity service: one method per operation, each a single request; failures reach the caller
 * unchanged. The session token of a password login stands in the encrypted store and goes with
 * every later request.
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
   * Opens a new authorization and follows its redirects: to the login step, whose challenge is in
   * the final address, or, once a session exists and the flag is set, to the authorization code.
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
    const answer = await this.send<unknown>('POST', '/api/verify/complete', { data: body });
    // The new session is that of the cookie. A stored token belongs to an earlier one, maybe another user's.
    this.clearSessionToken();
    return answer;
  };

  completeDealerLoginFlow = (body: DealerLogin, signal?: AbortSignal) =>
    this.logIn('/api/login/dealer', body, signal);

  /**
   * Ends the identity session. Cookies and session token are gone afterwards, also when the service
   * refuses or does not answer in time; the call then fails.
   */
  logout = async (): Promise<void> => {
    const token = storage.sessionToken.get();
    // The request is dropped at the limit: served late, it could end a newer session.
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

  /** The service takes the user from the token, yet insists on the field. */
  linkLS = (brand: string) =>
    this.send<unknown>('POST', '/api/profile/link-ls', { data: { userId: '', brand } });

  requestBrandChange = (brand: string) =>
    this.send<unknown>('POST', '/api/profile/request-brand-change', { data: { brand } });

  private async send<Answer>(method: string, path: string, request: AxiosRequestConfig = {}) {
    const url = this.baseUrl + path;
    // Not for every request of the instance: the authorization ends on a page.
    return rejectWebPages(await this.httpInstance.request<Answer>({ ...request, method, url }));
  }

  private async logIn(path: string, body: PhoneLogin | DealerLogin, signal?: AbortSignal) {
    const answer = await this.send<IdentityLoginResult>('POST', path, { data: body, signal });
    if (answer.data && 'sessionToken' in answer.data) this.sessionToken = answer.data.sessionToken;
    return answer;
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

  /** The identity server's own client, large and needed for sign-in only. */
  private getFlows() {
    this.flows ??= import('@ory/kratos-client').then(
      ({ Configuration, FrontendApi: Flows }) =>
        new Flows(
          new Configuration({
            basePath: this.baseUrl,
            baseOptions: { withCredentials: true, maxRedirects: -1, timeout: IDENTITY_TIME_LIMIT },
          }),
        ),
    );
    // A failed download must not stand in the way of the next attempt.
    this.flows.catch(() => {
      this.flows = undefined;
    });
    return this.flows;
  }
}
