/*
 * Pins down what resolveLink makes of a link's text, without rendering the app. The first tests
 * cover the links that open a route and the exact params it gets; the later ones cover links that
 * must open nothing and query entries that must not reach a screen.
 */
import { HV_BASE_URL_VERSION_FIVE } from "@/api/core/bases";
import { APP_SCHEME_ADDRESS, WEB_ADDRESS } from "@/services/addresses/siteAddresses";
import { settings } from "@platform/settings";

import { resolveLink } from "./resolveLink";

const site = (path: string) => resolveLink(`${WEB_ADDRESS}/${path}`);

// The id from the path beats the query's id=9, and "+" becomes a space.
// "pakistan/lahore/h/city-care" has four parts, too few for a hospital pattern, so it falls to the
// listing with three params. In "h/x/s/ent" the optional id is left out, and the fixed "s" is
// tried before a param in that place.
test.each([
  ["", "BottomTabsOne", {}],
  ["dr/12/?utm=x+y&id=9#top", "DoctorDetailTwo", { id: "12", utm: "x y" }],
  [
    "pakistan/lahore/dentist?online-now=true",
    "DoctorListing",
    { firstParam: "lahore", secondParam: "dentist", "online-now": "true" },
  ],
  [
    "pakistan/lahore/h/city-care",
    "DoctorListingTwo",
    { firstParam: "lahore", secondParam: "h", thirdParam: "city-care" },
  ],
  ["pakistan/lahore/dr/ent/a%20b/7", "DoctorDetail", { city: "lahore", specialty: "ent", name: "a b", id: "7" }],
  ["search/😀", "SearchScreen", { id: "😀" }],
  ["pakistan/lahore/h/x/5", "HospitalDetail", { city: "lahore", name: "x", id: "5" }],
  ["pakistan/lahore/h/x/5/s/ent", "HospitalDetailTwo", { city: "lahore", name: "x", id: "5", speciality: "ent" }],
  ["pakistan/lahore/h/x/s/ent", "HospitalDetailTwo", { city: "lahore", name: "x", speciality: "ent" }],
  ["patient/medicalRecords", "MedicalRecordListing", {}],
  ["meal_detail_screen/4", "DurAdez", { screen: "Nutrients", params: { dishId: 4 }, initial: false, pop: true }],
])("the path '%s' opens %s", (path, name, params) => {
  expect(site(path)).toEqual({ name, params });
});

// City and specialty are in FREE_TEXT_PARAMS, so they are decoded but not held to plainWord. The
// id still is.
test("a part that is only carried may hold any text", () => {
  const link = "https://www.heliva.example/pakistan/what%3F/dr/ear%26nose%27s/amna/7";
  expect(resolveLink(link)).toMatchObject({ name: "DoctorDetail", params: { id: "7" } });
});

test("every prefix is accepted", () => {
  const { STAGING_URL, SHORT_LINK_URL, VYOFIT_WEB_URL } = settings;
  for (const prefix of [STAGING_URL, SHORT_LINK_URL, VYOFIT_WEB_URL, `${APP_SCHEME_ADDRESS}/`, "vyofit://"]) {
    expect(resolveLink(`${prefix}appts`)?.name).toBe("Appointments");
  }
});

test("the connect-device page gets its path as it came", () => {
  expect(resolveLink("vyofit://connect-device?ok=1")?.params).toMatchObject({
    screen: "DeepLink",
    params: { url: "connect-device?ok=1", path: "connect-device" },
  });
  // The special case needs the whole path to be "connect-device"; a longer one goes on to the
  // table, which has no pattern for it.
  expect(resolveLink("vyofit://connect-device/more")).toBeUndefined();
});

// The first two continue the address with something other than "/", "?" or "#". "constructor" is
// in no pattern, and the broken percent code cannot be decoded. The lone surrogate sits in the
// query of a path that would fit, yet it rejects the whole link.
test.each([
  `${WEB_ADDRESS}.evil.example/dr/1`,
  `${WEB_ADDRESS}@evil.example/dr/1`,
  "https://evil.example/dr/1",
  `${WEB_ADDRESS}/constructor`,
  `${WEB_ADDRESS}/dr/%E0%A4%A`,
  `${WEB_ADDRESS}/appointmentDetail/..%2F..%2Fauth%2Fsignout`,
  `${WEB_ADDRESS}/pakistan/../..`,
  `${WEB_ADDRESS}/dr/1?\ud800=1`,
  // Opened as the dynamic link that it is.
  `${settings.SHORT_LINK_URL}?link=${encodeURIComponent(`${WEB_ADDRESS}/dr/1`)}&apn=com.heliva.app`,
])("%s opens nothing", (url) => {
  expect(resolveLink(url)).toBeUndefined();
});

test("a query cannot pose as a record, an address or an instruction to a navigator", () => {
  // The auth entry is a plain route name, so its query is passed on, and each pair here is dropped
  // for its own reason: screen and bookingObj are record params, the url is no plain word, "%"
  // cannot be decoded, and toString is a key of Object.prototype.
  expect(site("auth?screen=AuthScreen&bookingObj=x&url=https://evil.example&%=1&toString=1")?.params).toEqual({});
});

// These entries are functions that pick their params by name, or take none. Turned into plain
// route names, they would let the query through.
test("a query cannot turn a booking into a reschedule, have a health plan linked, or start a call", () => {
  expect(site("appointment/5/9?isReschedule=1&appointmentId=7")?.params).toEqual({ hospital_id: "5", docId: "9" });
  expect(site("user/completeUserInfo?isInsuranceChecked=1")?.params).toEqual({});
  expect(site("vc/7?skipSetup=1")?.params).toEqual({ appointmentId: "7" });
  expect(site("ongoing/vc?appointmentId=7")?.params).toEqual({ screen: "CallScreenActivity", params: {} });
});

test("a claim's addresses come from its id, never from the link", () => {
  const evil = encodeURIComponent("https://evil.example/");
  expect(site(`claims/8/${evil}/${evil}?URL=evil`)?.params).toEqual({
    claim_id: "8",
    URL: `${HV_BASE_URL_VERSION_FIVE}claims/?id=8`,
    attachmentUrl: `${HV_BASE_URL_VERSION_FIVE}claims/attachments?id=8`,
  });
});
