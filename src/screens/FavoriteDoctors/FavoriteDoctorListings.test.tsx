/*
 * Checks that the favorites list asks for its second page when the end of a full first page is
 * reached.
 */
import { fireEvent, screen, waitFor } from "@testing-library/react-native";

import { openRoute } from "@test/openRoute";
import { replyOnce } from "@test/replyOnce";
import { sandbox } from "@test/sandbox";

test("a second page follows a full one, also when the server writes the limit as a text", async () => {
  const favorite_doctors = [{ doctor_id: 1, doctor_name: "Dr. Rana" }];
  // One doctor against a limit of "1" is a full page, but only if the text is turned into a number
  // before the two are compared.
  replyOnce("favorite_doctors", { status: true, limit: "1", favorite_doctors });
  await openRoute("FavDoctors", undefined, { as: "regular" });
  fireEvent(await screen.findByText("Dr. Rana"), "endReached");
  await waitFor(() => expect(sandbox.requestsTo("favorite_doctors")[0]?.url).toContain("page_number=2"));
});
