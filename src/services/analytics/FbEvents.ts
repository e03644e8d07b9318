import { type Amount, readAmount } from "@/model/amount";
import { meta } from "@platform/analytics/meta";
import { settings } from "@platform/settings";

import { quietly } from "./quietly";

const FB_SEARCHED = "fb_mobile_search";
const FB_VIEW_CONTENT = "fb_mobile_content_view";
const CURRENCY = "PKR";

let isSetUp = false;

/** Starts the SDK with the first event; a start that fails is tried again with the next. */
function withMeta(send: () => void) {
  const { ENV, FB_APP_ID, FB_CLIENT_TOKEN } = settings;
  if (ENV !== "PROD" || !FB_APP_ID || !FB_CLIENT_TOKEN) return;
  quietly(() => {
    if (!isSetUp) meta.start(FB_APP_ID, FB_CLIENT_TOKEN);
    isSetUp = true;
    send();
  });
}

const logEvent: typeof meta.logEvent = (...event) => withMeta(() => meta.logEvent(...event));

/** Conversions go out at once, since the user may leave the app right after. */
const logConversion: typeof meta.logEvent = (...event) =>
  withMeta(() => {
    meta.logEvent(...event);
    meta.flush();
  });

function logOrder(name: string, amount: Amount, contentId: string, count = 1) {
  const params = { fb_currency: CURRENCY, fb_content_type: "product", fb_content_id: contentId, fb_num_items: count };
  logConversion(name, params, readAmount(amount) ?? 0);
}

/** The funnel from search to purchase as Meta app events, in production builds only. */
export const FbEvents = {
  completeRegistration: (method = "") =>
    logConversion("heliva_complete_registration", method ? { fb_registration_method: method } : undefined),

  search: (text = "") =>
    logEvent(FB_SEARCHED, { fb_content_type: "product_group", fb_search_string: text, fb_success: 1 }),

  viewContent: (contentId: string) =>
    logEvent(FB_VIEW_CONTENT, {
      fb_content_type: contentId === "doctor_profile" ? "product" : "product_group",
      fb_content_id: contentId,
      fb_currency: CURRENCY,
    }),

  addToCart: (amount: Amount, contentId = "appointment", count = 1) =>
    logOrder("heliva_add_to_cart", amount, contentId, count),

  initiateCheckout: ({ fee, contentId = "appointment" }: { fee?: Amount; contentId?: string } = {}) =>
    logOrder("heliva_initiate_checkout", fee, contentId),

  purchase: (amount: Amount, contentId: string) => logOrder("heliva_purchase", amount, contentId),
};
