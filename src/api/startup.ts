/*
 * Sends two requests and unwraps their replies: a read of the call centre numbers, and a form post
 * that registers the device for push messages. The first may resolve to undefined, so callers must
 * check for it. The second passes through needsStatus whether or not the user has a token.
 */
import type { Reply } from "@/model/envelope";
import type { PartnerLabTestType } from "@/model/lab";
import type { CallCenterNumbers } from "@/model/location";
import type { UserRecord } from "@/model/user";
import { deviceInfo } from "@platform/deviceInfo";

import { BASE_URL, BASE_URL_VERSION_FOUR } from "./core/bases";
import { performGetRequest, performPostRequest, performPostRequestWithTokenInHeaders } from "./core/requestHelpers";
import { needsStatus, presentBody } from "./core/settle";
import { form } from "./core/wire";

/** Gives nothing when offline, without an alert. */
export async function getCallCenterNumbers() {
  const body = await performGetRequest<CallCenterNumbers>(`${BASE_URL}auth/callCenterNumbers`, null, true);
  // An undefined body is returned before it reaches presentBody, which takes a promise; that is
  // why the body already awaited is wrapped again.
  return body === undefined ? undefined : presentBody(Promise.resolve(body));
}

/**
 * A limit can arrive as a number, as text or as null, so convert and check it before any
 * arithmetic.
 */
type Limit = number | string | null;

/** The reply to a push registration doubles as the app's configuration. */
export interface RegistrationReply extends Reply {
  imagesLimit?: Limit;
  documents_limit?: Limit;
  compressionFactor?: Limit;
  medical_record_attachment_max_file_size?: Limit;
  dazizida_lab_ids?: (number | string)[];
  dazizida_test_types?: PartnerLabTestType[];
}

export function performRequestForRegisteringNotifications(
  device: { pushToken: string; city: string },
  user: UserRecord,
) {
  const url = `${BASE_URL_VERSION_FOUR}auth/register_for_notifications`;
  const fields = form({
    platform: "android",
    device_id: device.pushToken,
    app_name: "rn-heliva",
    app_version: deviceInfo.appVersion,
    user_id: user.ID,
    userCity: device.city,
  });
  // The user's ID is in the fields either way; a token, when there is one, goes in the headers
  // instead. An empty token counts as none.
  return needsStatus(
    user.token
      ? performPostRequestWithTokenInHeaders<RegistrationReply>(url, fields, user.token)
      : performPostRequest<RegistrationReply>(url, fields, false),
  );
}
