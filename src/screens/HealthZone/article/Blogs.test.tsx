/*
 * Opens the article screen with prepared replies, checking that null fields are tolerated and that
 * a second article gets its own route.
 */
import { act, screen } from "@testing-library/react-native";

import { openDestination } from "@/navigation/NavigationService";
import { press } from "@test/interact";
import { currentRoute, openRoute } from "@test/openRoute";
import { replyOnce } from "@test/replyOnce";
import { sandbox } from "@test/sandbox";

test("an article shows although the server has null for its specialty and for its author's details", async () => {
  const author = { doctor_id: 1001, doctor_name: "Dr. Rana", doctor_intro: null, doctor_specialization: null };
  replyOnce("article_detail", {
    message: "ok",
    data: { ID: 1, title: "Sleep well", specialty_id: null, speciality_slug: null, ...author },
  });
  await openRoute("Blogs", { ID: 1 }, { as: "regular" });
  await screen.findByText("About Dr. Rana");
  // Without a specialty id the doctor carousel must not send its request, though the expert button
  // still has to lead to the doctors.
  expect(sandbox.requestsTo("doctor_carousal")).toEqual([]);

  await press("Find Expert now");
  expect(currentRoute()?.name).toBe("DoctorListing");
});

test("an article that is opened over another is a screen of its own", async () => {
  await openRoute("Blogs", { ID: 9002 }, { as: "regular" });
  const first = currentRoute()?.key;
  await act(async () => openDestination({ name: "Blogs", params: { item: { ID: 9003 } } }));
  // Both routes are named Blogs, so the key is what tells them apart.
  expect(currentRoute()?.key).not.toBe(first);
});
