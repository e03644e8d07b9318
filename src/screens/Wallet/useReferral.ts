/*
 * Loads the user's referral details, turns their code into a short link, and offers to copy or
 * share it. `load` asks the back end first and then `inviteLink`, which prefers a stored link to
 * building one. If no link can be made, loading still succeeds with an empty one, and a toast
 * tells of it. `copy` and `invite` take the link from the loaded data, so until then they work
 * with an empty text.
 */
import { performRequestToFetchReferralInfo } from "@/api/account";
import { Refusal } from "@/api/core/failures";
import { withQuery } from "@/api/core/wire";
import { toastFailure } from "@/components/feedback/toastFailure";
import { HVBaseComponent } from "@/components/HVBaseComponent";
import { WEB_ADDRESS } from "@/services/addresses/siteAddresses";
import { AnalyticsManager } from "@/services/analytics/AnalyticsManager";
import { FirebaseEventNames } from "@/services/analytics/FirebaseEventNames";
import { WebEngageEventNames } from "@/services/analytics/WebEngageEventNames";
import { referredByQueryParam } from "@/services/constants";
import { SOMETHING_WENT_WRONG } from "@/services/texts/messages";
import { AppStorageKeys } from "@/state/AppStorageKeys";
import { useToken } from "@/state/hooks";
import { getDataOrNull, setData } from "@/state/KeyValueStorage";
import { currentUser } from "@/state/store";
import { useAction } from "@foundation/loading/useAction";
import { useLoad } from "@foundation/loading/useLoad";
import { copyText } from "@platform/clipboard";
import { buildShortLink } from "@platform/dynamicLinks";
import { log } from "@platform/log";
import { settings } from "@platform/settings";
import { shareLink } from "@platform/sharing";

/** Android reports a share at once, well before its sheet covers the button. */
const SHEET_OPENS_MS = 800;

function logBoth(webEngage: keyof typeof WebEngageEventNames, firebase: keyof typeof FirebaseEventNames) {
  AnalyticsManager.logWebEngageEvent(WebEngageEventNames[webEngage]);
  AnalyticsManager.logFirebaseEvent(FirebaseEventNames[firebase]);
}

const logInvite = () => logBoth("CLICKED_INVITE_FRIEND_FOR_REFERRAL", "CLICKED_INVITE_FRIEND_FIREBASE");

/** Made once, and kept until its user signs out. */
async function inviteLink(code: string, token: string | undefined) {
  const stored = await getDataOrNull(AppStorageKeys.USER_REFERRAL_URL);
  if (stored) return stored;

  const invitation = withQuery(WEB_ADDRESS, { [referredByQueryParam]: code });
  // The fallback is the short-link address with the code appended, escaped so that a code like
  // `A/B` stays one segment, `A%2FB`.
  const link = await buildShortLink(invitation, { fallbackUrl: settings.SHORT_LINK_URL + encodeURIComponent(code) });
  // Building takes time, so the token is compared again: after a change of user, this link would
  // otherwise be stored for the wrong account. The write is not awaited, and if it fails the link
  // is still returned.
  if (token === currentUser().token) setData(AppStorageKeys.USER_REFERRAL_URL, link).catch(log.warn);
  return link;
}

export function useReferral() {
  const token = useToken();

  async function load() {
    const reply = await performRequestToFetchReferralInfo(token);
    // Without data there is no code to build a link from, so the load fails here instead of on the
    // next line.
    if (!reply.data) throw new Refusal(reply);
    return { ...reply.data, link: await inviteLink(reply.data.referral_code, token).catch(() => "") };
  }

  const referral = useLoad(load, [], {
    onSuccess({ link }) {
      if (!link) HVBaseComponent.renderErrorToast(SOMETHING_WENT_WRONG);
      logBoth("VISIT_REFERRAL_PAGE", "VISIT_REFERRAL_PAGE_FIREBASE");
    },
  });
  const { link: url = "", referred_user_description: message } = referral.data ?? {};

  const invitation = useAction(async () => {
    logInvite();
    // Waiting for both keeps the action running for at least 800 ms: a share reported after 50 ms
    // still holds it for the other 750, while one that takes 3 seconds ends it at 3 seconds. A
    // failed share is only logged.
    await Promise.all([
      shareLink({ title: "heliva app referral link", subject: "Share referral link", message, url }).catch(log.debug),
      new Promise((done) => setTimeout(done, SHEET_OPENS_MS)),
    ]);
  });

  return {
    ...referral,
    copy() {
      copyText(url).then(() => HVBaseComponent.renderSuccessToast("Copied"), toastFailure);
      // Runs without waiting for the clipboard, so a copy counts as an invite even if it fails.
      logInvite();
    },
    invite: invitation.run,
  };
}
