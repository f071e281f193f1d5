/*
 * Reads and records the acceptance of terms for one installation, handing the outcome of
 * `requestData` straight to the caller. Reading names the type and the installation in the path,
 * so the id is escaped there; recording sends both in the body, where the id goes unchanged.
 */
import type { TermsAcceptance, TermsType } from '@/app/state/records/TermsAcceptance';
import type { ApiRequest } from './ApiRequest';
import { HTTPMethod } from './HTTPMethod';
import { requestData } from './requestData';

/** Both throw when the request fails. */
export const TermsAcceptanceApi = {
  async getTermsAcceptance(
    baseUrl: string,
    token: ApiRequest['token'],
    installationId: string,
    termsType: TermsType,
  ): Promise<TermsAcceptance[] | null> {
    return requestData({
      url: `${baseUrl}/harvo/terms/${termsType}/installation/${encodeURIComponent(installationId)}`,
      method: HTTPMethod.GET,
      token,
    });
  },

  async createTermsAcceptance(
    baseUrl: string,
    token: ApiRequest['token'],
    installationId: string,
    termsType: TermsType,
  ): Promise<TermsAcceptance | null> {
    return requestData({
      url: `${baseUrl}/harvo/terms`,
      method: HTTPMethod.POST,
      body: { termsType, installationId },
      token,
    });
  },
};
