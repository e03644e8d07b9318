/*
 * Passes what `toNative` makes through the library's own validator, with samples for a plain
 * notification, one with a picture and a call.
 */
import { toNative } from "./toNative";
import type { LocalNotification } from "./types";

/**
 * `requireActual` loads the real validator even where the library is mocked, since a mock would
 * accept anything.
 */
const { default: validateNotification } = jest.requireActual<{ default: (notification: object) => object }>(
  "../../../../node_modules/react-native-notify-kit/dist/validators/validateNotification",
);

const call = { id: "call", launchActivity: "com.example.CallActivity" };

// The undefined fields of the first sample matter: they check that such options are removed before
// the library sees them.
test.each<LocalNotification>([
  { channelId: "plain", id: undefined, title: "Hello", body: undefined, picture: undefined },
  { channelId: "offers", category: "recommendation", importance: "high", picture: "https://example.com/a.png" },
  {
    channelId: "calls",
    category: "call",
    data: { createdAt: 1 },
    vibrationPattern: [300, 500],
    timeoutAfter: 45_000,
    pressAction: call,
    fullScreenAction: { ...call, launchFlags: ["singleTop", "newTask"] },
    actions: [{ title: "Accept", pressAction: { id: "accept" } }],
  },
])("the library accepts a notification for $channelId", (notification) => {
  expect(() => validateNotification(toNative(notification))).not.toThrow();
});
