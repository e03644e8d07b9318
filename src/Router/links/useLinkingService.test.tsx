/*
 * Starts the app, lets a simulated phone deliver links and pushes, and checks the route that ends
 * up open. It covers the wiring between the platform's events and the navigator, which the
 * resolver's own tests leave out.
 */
import { render, waitFor } from "@testing-library/react-native";

import { App } from "@/App";
import { navigationRef } from "@/navigation/NavigationService";
import { WEB_ADDRESS } from "@/services/addresses/siteAddresses";
import { getData } from "@/state/KeyValueStorage";
import { setUser } from "@/state/slices/user";
import { store } from "@/state/store";
import { holdReply } from "@test/holdReply";
import { currentRoute, startApp } from "@test/openRoute";
import { phone } from "@test/phone";
import { sessionOf } from "@test/sandbox";

/**
 * Navigation follows a link with a delay, so this polls. Params beyond those named are accepted.
 */
const expectRoute = (name: string, params: object = {}) =>
  waitFor(() => expect(currentRoute()).toMatchObject({ name, params }));

// The feedback screen leaves once it learns that its appointment is unknown.
beforeEach(() => void holdReply("hv/feedback"));

// Dynamic links follow the word rules, not the link table: "/dr/12" opens DoctorDetail here, where
// the table gives DoctorDetailTwo, and a listing receives the full url.
test.each([
  ["/dr/12?utm=x", "DoctorDetail", { id: "12" }],
  ["/pakistan/lahore/h/city-care/5010/", "HospitalDetail", { id: "5010" }],
  ["/feedback/3#top", "Feedback", { appointmentId: "3" }],
  ["/pakistan/lahore/dentist?a=b", "DoctorListing", { url: `${WEB_ADDRESS}/pakistan/lahore/dentist?a=b` }],
])("the dynamic link %s opens %s", async (path, name, params) => {
  await startApp({ as: "regular" });
  await phone.receive({ dynamicLink: WEB_ADDRESS + path });
  await expectRoute(name, params);
});

test("an invitation keeps its code and leads to Home", async () => {
  await startApp();
  await phone.receive({ dynamicLink: `${WEB_ADDRESS}/dr/1?invitedBy=HV-1` });
  await expectRoute("HomeScreen", { showReferralPopup: true });
  expect(await getData("UserReferralCode")).toBe("HV-1");
});

test("only the site's own appointment pages are handed to the browser", async () => {
  await startApp();
  // The site's address appears only inside the query, so a check for mere containment would fail
  // here.
  await phone.receive({ link: `https://evil.example/?${WEB_ADDRESS}/appointment;end` });
  expect(phone.opened).toEqual([]);
  await phone.receive({ link: `${WEB_ADDRESS}/appointments` });
  expect(phone.opened).toHaveLength(1);
});

// The user and the launch push must be in place before the render, as both are read during the
// start. The push is turned into a link and read by the table, hence FeedbackTwo.
test("a push that launched the app opens its screen over the tabs, without the onboarding", async () => {
  store.dispatch(setUser(sessionOf("regular")));
  phone.launch = { push: { data: { type: "Feedback", appointmentId: "9" } } };
  render(<App />);
  await waitFor(() => expect(navigationRef.isReady()).toBe(true));
  await expectRoute("FeedbackTwo", { appointmentId: "9" });
  expect(navigationRef.getRootState()?.routes[0]?.name).toBe("BottomTabs");
});
