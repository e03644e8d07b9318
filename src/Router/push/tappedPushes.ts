/*
 * Acts on a push that the user tapped to open the app. After a short delay, a message from the
 * marketing source is displayed again as a notification of the app's own, while any other message
 * opens the screen that its type names. Marketing content arrives as JSON text and is dropped if
 * it cannot be read or has neither title nor message.
 */
import type { PushNotificationData } from "@/model/push";
import { navigate } from "@/navigation/NavigationService";
import { claimDetailsParams } from "@/services/addresses/notificationUrl";
import { plainWord } from "@/services/addresses/plainWord";
import { log } from "@platform/log";
import { notifications } from "@platform/notifications";
import type { PushMessage } from "@platform/push/types";

import { NotificationNavigation as open } from "../NotificationNavigation";

const COME_FORWARD_MS = 500;

/**
 * Handlers named directly receive the whole data record; the others pick out the one field they
 * need. As a Map it finds only the types listed here, where a plain object would also answer to
 * inherited names such as "constructor".
 */
const SCREEN_BY_TYPE = new Map<string | undefined, (data: PushNotificationData) => void>([
  ["Listings", open.navigateToListingsScreenFromNotification],
  ["Detail", (data) => open.navigateToDetailScreenFromNotification(data.docId)],
  ["Feedback", open.navigateToFeedbackScreenFromNotification],
  ["Appointment_Detail", (data) => open.navigateToAppointmentDetailFromNotification(data.apptId)],
  ["View_Appointment_Slots", open.navigateToAppointmentSlotsFromNotification],
  ["Medical_Records", open.navigateToMedicalRecordsListing],
  ["claimDetail", (data) => navigate("ClaimDetails", claimDetailsParams(plainWord(data.claim_id)))],
  ["Wallet", open.navigateToWalletScreen],
]);

function handleServerPushNotifications({ data }: PushMessage) {
  // A type that is missing or not in the map is ignored without a log entry.
  if (data) SCREEN_BY_TYPE.get(data.type)?.(data);
}

interface WebEngagePushMessage {
  title?: string;
  message?: string;
  expandableDetails?: { image?: string };
}

function readMarketingMessage(json = ""): WebEngagePushMessage | undefined {
  try {
    const message: WebEngagePushMessage | null = JSON.parse(json);
    // The optional chaining covers the JSON text null, which parses without an error. Numbers,
    // lists and empty objects get past the parser too, but have neither field. Either a title or a
    // message is enough.
    if (message?.title || message?.message) return message;
    log.warn("A marketing message without a text was ignored");
  } catch (error) {
    log.error("Failed to parse message_data:", error);
  }
  return undefined;
}

const notificationChannel = (sound: string) =>
  notifications.createChannel({
    id: "web-engaged-notification",
    name: "WebEngage Notification",
    description: "WebEngage Notification",
    sound,
  });

async function handleWebEngagePushNotifications({ data, notification }: PushMessage) {
  const content = readMarketingMessage(data?.message_data);
  if (!content) return;

  // The channel is awaited first because Android drops a notification whose channel does not
  // exist. An empty sound counts as none and becomes the default.
  const channelId = await notificationChannel(notification?.sound || "default");
  await notifications.display({
    id: "webengage_notification",
    channelId,
    title: content.title,
    body: content.message,
    picture: content.expandableDetails?.image || undefined,
    data,
    category: "recommendation",
    importance: "high",
    pressAction: { id: "default" },
  });
}

/** A message that the system showed was tapped while the app was in the background. */
export function handleAppOpenedNotification(message: PushMessage) {
  setTimeout(() => {
    // The timer does not wait for a promise, so the asynchronous branch needs its own catch.
    if (message.data?.source !== "webengage") return handleServerPushNotifications(message);
    handleWebEngagePushNotifications(message).catch((error: unknown) =>
      log.error("Failed to display notification:", error),
    );
  }, COME_FORWARD_MS);
}
