/*
 * Runs the meal feature through the app's own screens, from the camera to the logged dish, against
 * a simulated phone and server. Tests steer these through `phone` and `sandbox.faults`, then check
 * what is on screen, which requests were sent and which notices are in the tray. Most start from
 * the helpers `takePhoto` and `scan`, which build on each other. The last test calls the totals'
 * calculation directly.
 */
import { act, fireEvent, screen, waitFor } from "@testing-library/react-native";

import { openDestination } from "@/navigation/NavigationService";
import { signOutUser } from "@/services/account/signOutUser";
import { notifications } from "@platform/notifications";
import { holdReply } from "@test/holdReply";
import { press, pressOnSlowServer } from "@test/interact";
import { loseReplyTo } from "@test/loseReply";
import { currentRoute, openRoute, startApp } from "@test/openRoute";
import { phone } from "@test/phone";
import { sandbox } from "@test/sandbox";

import { http } from "../shared-core/api/clients";
import { vyoFit } from "../vyoFit";
import { startForegroundServiceNotification } from "./camera/scanNotices";
import { calculateNutritionFromIngredients } from "./totals";

/**
 * For controls that show an icon and have only a label. The press is wrapped in an async `act`, so
 * updates it sets off are settled before the test goes on.
 */
const pressLabel = async (label: string) => {
  const target = await screen.findByLabelText(label);
  await act(async () => fireEvent.press(target));
};

/**
 * The ready event is fired by hand, because the shutter is not drawn until the viewfinder is
 * "live".
 */
async function takePhoto() {
  await openRoute("DurAdez", { screen: "Camera", initial: false }, { as: "password" });
  fireEvent(await screen.findByTestId("camera"), "cameraReady");
  await pressLabel("Take photo");
}

/**
 * Ends once the dish's description is on screen, so a test that goes on from here has a loaded
 * dish.
 */
async function scan() {
  await takePhoto();
  await press("Analyze");
  await screen.findByText("Chicken biryani with salad");
}

afterEach(() => jest.restoreAllMocks());

test("a phone without a camera offers the gallery, and tells of a picture that can't be read", async () => {
  const picture = { uri: "content://media/7", name: "IMG.HEIC", type: "image/heic", size: 9 };
  // The first pick is a file of size 0, which is the one that can't be read. The second pick below
  // has the same name and a real size.
  phone.picked = [{ ...picture, size: 0 }];
  await openRoute("DurAdez", { screen: "Camera", initial: false }, { as: "password" });
  await screen.findByText("Camera not available");
  await press("Open Gallery");
  await screen.findByText("Failed to load image");
  phone.picked = [picture];
  await press("Open Gallery");
  await press("Analyze");
  await screen.findByText("Log meal");
  // The name sent is built from the extension only, in lower case: "IMG.HEIC" becomes
  // "photo.heic".
  expect(sandbox.requestsTo("dish/scan")[0]?.fields).toEqual([["image", "photo.heic"]]);
  // The scan adds a dish to the end of the sandbox's list, and its id equals the new length. The
  // notice carries that id as text.
  expect(phone.tray.get("scan-success")?.data).toEqual({
    type: "SCAN_SUCCESS",
    dishId: String(sandbox.world.fitness.dishes.length),
  });
});

test("a link to the camera asks for the permission, and leads back when that is refused", async () => {
  await startApp({ as: "password" });
  // A blocked permission is not "granted" on the check nor on the request, so the alert is shown
  // and the viewfinder closes itself.
  phone.permissions.camera = "blocked";
  await phone.receive({ link: "vyofit://camera" });
  await waitFor(() => expect(phone.alerts).toMatchObject([{ title: "Permission Required" }]));
  await waitFor(() => expect(currentRoute()?.name).toBe("Dashboard"));
});

test("a dish without ingredients is reviewed like any other", async () => {
  await openRoute("DurAdez", { screen: "LogMeal", initial: false }, { as: "password" });
  await screen.findByText(/^Deselect ingredients that aren’t in your meal/);
  await press("Update ingredients");
  await screen.findByText("Ingredients updated successfully");
  await waitFor(() => expect(currentRoute()?.name).toBe("Dashboard"));
});

test("a scan goes through when the phone refuses its notices", async () => {
  // The refusal is caught where notices are posted, so neither the foreground notice nor the
  // result's can stop the scan.
  jest.spyOn(notifications, "display").mockRejectedValue(new Error("Not allowed"));
  await scan();
});

// Both scans share one notice id and a count. The first end takes the count from 2 to 1 and leaves
// the notice, and the second takes it to 0 and removes it.
test("a scan that ends leaves the notice of one that still runs", async () => {
  const endFirst = await startForegroundServiceNotification();
  const endSecond = await startForegroundServiceNotification();
  await endFirst();
  expect(phone.tray.has("foreground-service")).toBe(true);
  await endSecond();
  expect(phone.tray.has("foreground-service")).toBe(false);
});

test("the notice of a failed scan leads to its reason and back to the camera", async () => {
  phone.permissions.camera = "granted";
  // Empty params stand for the notice of a failed scan, which names no dish. The screen then shows
  // the reason, and its retry leads to the camera.
  await openRoute("DurAdez", { screen: "Nutrients", params: {}, initial: false }, { as: "password" });
  await screen.findByText(/^We couldn't analyze your dish/);
  await press("Try again");
  await screen.findByTestId("camera");
});

test("from that notice a user whose photo is still at hand returns to it", async () => {
  phone.permissions.camera = "granted";
  await takePhoto();
  sandbox.faults = [{ match: "dish/scan", mode: "refuse" }];
  await press("Analyze");
  // The failure is posted under the same id as a result, so the tray has to be awaited before the
  // notice can be pressed.
  await waitFor(() => expect(phone.tray.has("scan-success")).toBe(true));
  await phone.pressNotification("scan-success");
  await press("Try again");
  await screen.findByText("Ready to analyze your meal?");
});

test("the result of a scan is not announced to whoever uses the phone next", async () => {
  await takePhoto();
  const answer = holdReply("dish/scan");
  await press("Analyze");
  // The sign-out must fall between request and reply, so the test waits until the request has been
  // sent. The reply is released only afterwards, when the scan finds that its user is gone.
  await waitFor(() => expect(sandbox.requestsTo("dish/scan")).toHaveLength(1));
  await act(signOutUser);
  await answer();
  expect(phone.tray.has("scan-success")).toBe(false);
});

test("signing out takes a scan's notice out of the tray", async () => {
  await scan();
  await act(() => vyoFit.logout());
  expect(phone.tray.has("scan-success")).toBe(false);
});

test("a review shows in the nutrients, outlasts a refused log, and is sent once by the second try", async () => {
  await scan();
  await pressLabel("Edit ingredients");
  await screen.findByText("Review Ingredients");
  // All four boxes are pressed, with index 1 last. That press is refused, as it would leave the
  // meal empty, so the second ingredient stays chosen.
  for (const index of [3, 0, 2, 1]) fireEvent.press(screen.getAllByRole("checkbox")[index] ?? screen.root);
  await screen.findByText("At least one ingredient required");
  await press("Update ingredients");

  await press("View all");
  await screen.findByText("Meal Calories");
  // Only the chicken is left, which has no carbs.
  expect(screen.getByText("0 g")).toBeOnTheScreen();
  // The dish's nutrient list describes the whole dish, so it is not shown once ingredients are
  // taken out.
  expect(screen.queryByText("Sugars")).toBeNull();
  await pressLabel("Go back");

  // Only the first log is refused. The second try must still carry the review made before it.
  sandbox.faults = [{ match: "dish/logged", mode: "refuse", times: 1 }];
  await press("Log meal");
  await screen.findByText("The server refused this request.");
  expect(screen.queryByText("Meal logged successfully!")).toBeNull();

  await pressOnSlowServer(await screen.findByText("Log meal"), "dish/logged");
  await screen.findByText("Meal logged successfully!");
  const id = sandbox.world.fitness.dishes.length;
  // Index 1 is the second request, after the refused one. Ingredient ids run from ten times the
  // dish's id: for dish 3 the removed ones are 30, 32 and 33, and 31 is kept.
  expect(sandbox.requestsTo("dish/logged")[1]?.json).toMatchObject({
    dish_id: id,
    removed_ingredients: [10 * id, 10 * id + 2, 10 * id + 3],
  });
});

test("a dish keeps the ingredients chosen for it while another one is reviewed", async () => {
  await scan();
  const { dishes } = sandbox.world.fitness;
  const id = dishes.length;
  // Adds a second dish that differs from the scanned one only in its id, so that just the id can
  // keep their reviews apart.
  dishes.push(...dishes.slice(-1).map((dish) => ({ ...dish, id: id + 1 })));
  await pressLabel("Edit ingredients");
  await press("Cooking oil");
  await press("Update ingredients");
  await pressLabel("Edit ingredients");

  // Opens the second dish on top of the first one's review, which stays underneath. Going back
  // later returns to that unfinished review.
  await act(async () =>
    openDestination({ name: "DurAdez", params: { screen: "Nutrients", params: { dishId: id + 1 } } }),
  );
  await pressLabel("Edit ingredients");
  await press("Update ingredients");
  await pressLabel("Go back");

  await press("Update ingredients");
  await press("Log meal");
  await screen.findByText("Meal logged successfully!");
  // Matching the whole list also proves that only one log was sent. It names the first dish, with
  // only the cooking oil removed.
  expect(sandbox.requestsTo("dish/logged")).toMatchObject([
    { json: { dish_id: id, removed_ingredients: [10 * id + 2] } },
  ]);
});

test("a meal that was logged is not offered for logging again when its reload fails, nor told of as the whole dish", async () => {
  await scan();
  await pressLabel("Edit ingredients");
  await press("Basmati rice");
  await press("Update ingredients");
  // Drops the reading of the dish but not the log itself, so the screen has to work out from the
  // log alone that the meal is logged.
  sandbox.faults = [{ match: "dish?id", mode: "drop" }];
  await press("Log meal");
  await screen.findByText("Share meal");
  await press("View all");
  await screen.findByText("Meal Calories");
  expect(screen.queryByText("Sugars")).toBeNull();
});

test("a meal whose log was carried out is logged though the reply was lost", async () => {
  await scan();
  // The server carries out the log and only its answer is missing, so success has to be learned by
  // reading the dish back.
  loseReplyTo("dish/logged");
  await press("Log meal");
  await screen.findByText("Meal logged successfully!");
});

test("a meal that is logged from its notice leaves no review of it behind", async () => {
  await scan();
  await pressLabel("Edit ingredients");
  await screen.findByText("Review Ingredients");
  // The notice is pressed while the review is open. Going back after the log must reach the
  // dashboard and not that review.
  await act(() => phone.pressNotification("scan-success"));
  await press("Log meal");
  await screen.findByText("Share meal");
  await pressLabel("Go back");
  await waitFor(() => expect(currentRoute()?.name).toBe("Dashboard"));
});

test("a log that is answered with nothing counts only if the dish is logged", async () => {
  await scan();
  sandbox.faults = [{ match: "dish/logged", mode: "empty" }];
  await press("Log meal");
  await screen.findByText("Failed to log meal");

  // Marks the dish as logged on the server's side. The empty answer stays in force, so the second
  // try differs from the first only in what the dish itself says.
  Object.assign(sandbox.world.fitness.dishes.at(-1) ?? {}, { logged: { type: "LUNCH", at: Date.now() } });
  await press("Log meal");
  await screen.findByText("Meal logged successfully!");
});

// The first reply claims success but has no dish id, so the general text is shown. The second
// reports failure by its status, and its own message is shown.
test.each([
  [{ status: true, message: "Done.", data: {} }, /^We couldn't analyze your dish/],
  [{ status: 0, message: "The photo is too dark." }, "The photo is too dark."],
])("a scan answered with %j has failed", async (data, reason) => {
  await takePhoto();
  jest.spyOn(http, "post").mockResolvedValueOnce(Object({ data }));
  await press("Analyze");
  await screen.findByText(reason);
  await waitFor(() => expect(phone.tray.get("scan-success")?.title).toBe("Scan incomplete"));
});

test("another account's dish is neither shown nor offered for logging", async () => {
  // The dish exists but is not this user's. The load's error replaces the whole page, including
  // the footer with its buttons.
  await openRoute("DurAdez", { screen: "Nutrients", params: { dishId: 1 }, initial: false }, { as: "password" });
  await screen.findByText("Dish not found.");
  expect(screen.queryByText(/^(Detected Ingredients|Log meal|Share meal)$/)).toBeNull();
});

test("totals are summed from the ingredients, or else read from the dish", () => {
  const ingredients = [
    { id: 1, name: "Oil", kcal: "90kcal", fat: 10 },
    { id: 2, name: "Lentils", kcal: 120, carbs: "20", protein: 10 },
  ];
  // The kilocalories are 90 + 120 = 210, with "90kcal" read as 90 and the dish's own 1 ignored.
  // The shares go by weight: 10 g fat, 20 g carbs and 10 g protein of 40 g make 25, 50 and 25
  // percent.
  expect(calculateNutritionFromIngredients(ingredients, { kcal: 1 })).toMatchObject({
    kcal: 210,
    shares: { fat: 25, carbs: 50, protein: 25 },
  });
  // Without ingredients the dish's own figures count. Numbers sent as text are read, and "abc"
  // becomes 0.
  expect(
    calculateNutritionFromIngredients([], { kcal: "320", fat_percentage: "30", carbs_percentage: "abc" }),
  ).toMatchObject({ kcal: 320, shares: { fat: 30, carbs: 0 } });
});
