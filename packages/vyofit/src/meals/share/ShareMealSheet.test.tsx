/*
 * Drives the share sheet through its real route on a test phone, and checks what was downloaded or
 * shared and which messages appear. A share waits for the photo, and no photo loads by itself
 * here, so a test that wants a prompt result calls `loadPhoto` before `shareVia`. The last test
 * calls the meal mapping directly and renders nothing.
 */
import { act, fireEvent, screen, waitFor } from "@testing-library/react-native";
import { Asset } from "expo-media-library";
import { Image } from "react-native";
import Share from "react-native-share";
import { captureRef } from "react-native-view-shot";

import { press } from "@test/interact";
import { openRoute } from "@test/openRoute";
import { phone } from "@test/phone";

import { mapApiMealToShareable } from "./shareableMeal";

async function openSheet() {
  await openRoute("DurAdez", { screen: "Nutrients", params: { dishId: 1 }, initial: false }, { as: "regular" });
  await press("Share meal");
}

/**
 * Fires the load event by hand on the first `Image` that listens for `onLoadEnd`.
 */
async function loadPhoto() {
  const photo = screen.UNSAFE_getAllByType(Image).find(({ props }) => props.onLoadEnd);
  await act(async () => fireEvent(photo ?? screen.root, "loadEnd"));
}

/**
 * A button is disabled while its own share runs, so waiting for it to be enabled lets a test press
 * the same target again.
 */
async function shareVia(label: string) {
  const button = await screen.findByLabelText(`Share via ${label}`);
  await waitFor(() => expect(button).toBeEnabled());
  await act(async () => fireEvent.press(button));
}

test("a share waits for the photo that it is to show", async () => {
  await openSheet();
  await shareVia("Download");
  // The press has been made but the photo is still pending. Without this check, a share that
  // ignored the photo would pass too.
  expect(phone.downloads).toEqual([]);
  await loadPhoto();
  await screen.findByText("Image saved to your gallery.");
});

test("a photo that stalls holds up a share for a few seconds only", async () => {
  await openSheet();
  // Fake timers start after the sheet has opened, so that opening runs on real time.
  // `advanceTimers` lets the fake clock move along with the real one, which keeps the polling in
  // `shareVia` going.
  jest.useFakeTimers({ advanceTimers: true });
  await shareVia("Download");
  await act(() => jest.advanceTimersByTimeAsync(5000));
  jest.useRealTimers();
  await screen.findByText("Image saved to your gallery.");
});

test("a failed capture and a refused gallery are told, and the next try works", async () => {
  await openSheet();
  await loadPhoto();
  jest.mocked(captureRef).mockRejectedValueOnce(new Error("Out of memory"));
  await shareVia("Download");
  await screen.findByText("Failed to capture share card. Please try again.");

  jest.mocked(Asset.create).mockRejectedValueOnce(new Error("No space left"));
  await shareVia("Download");
  await screen.findByText("Share Failed: No space left");

  await shareVia("Download");
  await screen.findByText("Image saved to your gallery.");
  // Three presses give one download: the first stopped at the capture, the second at creating the
  // asset.
  expect(phone.downloads).toHaveLength(1);
});

test("a share that never returns holds back the other targets only until the sheet closes", async () => {
  phone.installedApps = ["com.whatsapp", "com.facebook.katana"];
  await openSheet();
  await loadPhoto();
  // A promise that never settles keeps the WhatsApp share running, so the Facebook press after it
  // must share nothing.
  jest.mocked(Share.shareSingle).mockReturnValueOnce(new Promise(() => {}));
  await shareVia("WhatsApp");
  await shareVia("Facebook");
  expect(phone.shared).toEqual([]);

  await act(async () => fireEvent(screen.getByText("Facebook"), "requestClose"));
  await waitFor(() => expect(screen.queryByText("Facebook")).toBeNull());
  await press("Share meal");
  // Reopening brings a new card, so its photo has to be reported as loaded again.
  await loadPhoto();
  await shareVia("Facebook");
  await waitFor(() => expect(phone.shared).toMatchObject([{ app: "facebook", message: expect.stringMatching(/\w/) }]));
});

test("a dish without photo, caption or percentages still makes a card", () => {
  expect(mapApiMealToShareable({ kcal: "812.5", fat: "12.5g" })).toMatchObject({
    kcal: 812.5,
    caption: "",
    macros: { fat: { grams: 12.5, percentage: 0 } },
  });
});
