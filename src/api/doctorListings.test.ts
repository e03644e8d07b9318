/*
 * Checks the exact addresses that the doctor searches and the hospital calls produce, since the
 * two searches write missing values differently. It also feeds them values with "&", "/", "?" and
 * "..", which must stay values and not change the endpoint or add a key.
 */
import { sandbox, sessionOf } from "@test/sandbox";

import { fetchDoctorListings, performDoctorListingsRequest } from "./doctorListings";
import { bookCampaignComplete, getHospitalDetail } from "./hospitals";

const SEARCH = "/api/v5/hv/provider/search_doctors";
const lastUrl = () => sandbox.requests.at(-1)?.url;

test("the redesigned search leaves out what is empty, but sends a switch that is off", async () => {
  await fetchDoctorListings({
    page: 0,
    city: "",
    platinumDoc: 0,
    sorting: "rating",
    specialization: 15,
    discountParam: false,
  });

  // Page 0, the empty city and `platinumDoc` 0 count as missing. `corporate_exclude_locations` was
  // not set either, but goes through `bit` and so arrives as 0.
  expect(lastUrl()).toBe(
    `${SEARCH}?specialization=15&sort_by=rating&discount_available=0&corporate_exclude_locations=0`,
  );
});

test("the older search sends every key, and a value cannot add one", async () => {
  await performDoctorListingsRequest({ city: "Lahore", name: "a&page=9", page: 1, nearMeParam: true });

  expect(lastUrl()).toBe(
    `${SEARCH}?specialization=undefined&service=undefined&disease=undefined&city=Lahore&gender=undefined` +
      "&availability=undefined&sort_by=undefined&name=a%26page%3D9&locality=undefined&page=1&url=&doctor_id=undefined" +
      "&discount_available=0&near_me=1&latitude=&longitude=&show_video_consultancy_doctors=0&heliva_care=0" +
      "&online_now=0&insurance_type=&corporate_exclude_locations=0&platinum_doctors=undefined&",
  );
});

test("words from a link cannot send the token to another endpoint", async () => {
  const { token } = sessionOf("regular");
  await fetchDoctorListings({ token, appendableParams: ["pakistan", "../../user", "x?y"] });
  expect(lastUrl()).toMatch(`${SEARCH}/pakistan/..%2F..%2Fuser/x%3Fy?`);

  await expect(fetchDoctorListings({ token, appendableParams: ["pakistan", "..", ".."] })).rejects.toThrow();
  // Still one request, the first: ".." throws while the path is being built, before anything is
  // sent.
  expect(sandbox.requests).toHaveLength(1);
});

test("a typed referral code and a linked hospital id stay values", async () => {
  const choice = { referralCode: "A/B?c", campaignType: "PARTNER_CLINIC", type: "HOSPITAL", doctorId: 1001 };
  await bookCampaignComplete(choice, sessionOf("regular").token);
  expect(sandbox.world.directory.campaignCompletions).toMatchObject([{ referralCode: "A/B?c", doctorId: "1001" }]);

  // The whole text arrives as the id and matches no hospital, hence the 404. Split at the "&", it
  // would have asked for hospital 1.
  await expect(getHospitalDetail({ hospitalId: "1&offset=5" })).rejects.toThrow("404");
  expect(lastUrl()).toBe(
    "/api/v5/hv/hospital?hospital_id=1%26offset%3D5&only_bookable=undefined&offset=0&specialization_id=&",
  );
});
