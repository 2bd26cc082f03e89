/*
 * Builds a support request from the form values and the app and device data, and sends it for one
 * telematics unit. The analytics event goes out first, then the request. A failure is logged here
 * and thrown again, so the caller still has to handle it.
 */
import { deviceInfo } from '@/platform/deviceInfo';
import { AnalyticsSupportEnum } from '@/services/analytics/analyticsEvents';
import { trackAnalyticsEvent } from '@/services/analytics/analyticsTracking';
import { TelematicsUnitsApi } from '@/services/backend/registry/telematics';
import { aLogger } from '@/services/logger/aLogger';

import {
  getZavozTelematicsSupportTopicSubject,
  ZavozTelematicsSupportTopicsEnum,
} from '../frame/supportTopics';

export interface SupportForm {
  lastName: string;
  firstName: string;
  middleName: string;
  email: string;
  /**
   * Null until a topic is chosen.
   */
  subjectType: ZavozTelematicsSupportTopicsEnum | null;
  /** Only for the topic "Other". For the others, the topic itself is sent as the subject. */
  subject: string;
  text: string;
  /**
   * Stays in the form: `sendSupportRequest` does not put it into the request.
   */
  agree: boolean;
}

export async function sendSupportRequest(unitId: string | undefined, values: SupportForm): Promise<void> {
  const { email, firstName, lastName, middleName, subjectType } = values;
  const { appVersion, buildNumber, systemName, systemVersion, deviceName } = deviceInfo;
  // Kept apart from the name and email fields, because this object also goes to analytics. The
  // version combines two values, for example "1.2.0 (34)".
  const question = {
    subject:
      subjectType === ZavozTelematicsSupportTopicsEnum.Other
        ? values.subject
        : getZavozTelematicsSupportTopicSubject(subjectType ?? undefined),
    body: values.text,
    appVersion: `${appVersion} (${buildNumber})`,
    deviceOS: `${systemName} ${systemVersion}`,
    deviceModel: deviceName,
  };
  const request = { ...question, email, firstName, lastName, middleName };

  // Not awaited, so analytics does not delay the request. The event counts attempts, including
  // those that fail below.
  void trackAnalyticsEvent(AnalyticsSupportEnum.Zavoz, question);
  try {
    // Thrown inside the `try`, so that a missing unit is logged in the same way as a failed
    // request.
    if (!unitId) throw new Error('The unit of this car is not known');
    await TelematicsUnitsApi.securityObjectControllerSupportForm(unitId, request);
  } catch (failure) {
    aLogger.warn(failure, 'Warning: something went wrong on sending request to telematics support', {
      unitId,
      request,
    });
    // Without this, the promise would resolve and the caller would take the failure for a success.
    throw failure;
  }
}
