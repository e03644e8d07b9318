/*
 * Opens the claim details as an insured user and checks how its documents behave, first with a gap
 * in the server's answer, then through the viewer's download and share actions.
 */
import { fireEvent, screen, waitFor } from "@testing-library/react-native";
import BlobUtil from "react-native-blob-util";

import { press } from "@test/interact";
import { openRoute } from "@test/openRoute";
import { phone } from "@test/phone";
import { replyOnce } from "@test/replyOnce";

test("a claim shows although the server has null for a kind of document that it lacks", async () => {
  // Covers both ways a kind can be absent: `bills` is null and `additionals` is left out.
  const data = { prescriptions: [{ id: 1, name: "Rx.png", path: "https://files.test/1.png" }], bills: null };
  replyOnce("claims/attachments", { status: true, data });
  await openRoute("ClaimDetails", { claim_id: 501 }, { as: "insured" });
  await screen.findByLabelText("Rx.png");
});

test("a document is downloaded by the system, and its shared copy is not kept", async () => {
  await openRoute("ClaimDetails", { claim_id: 501 }, { as: "insured" });
  fireEvent.press(await screen.findByLabelText("Prescription.png"));

  await press("Download");
  // The two name patterns tell the files apart: a download starts with "file_", the temporary copy
  // for sharing with "document_".
  await waitFor(() =>
    expect(phone.downloads).toMatchObject([{ name: expect.stringMatching(/^file_\d+\.(png|jpg)$/) }]),
  );
  await press("Share");
  await waitFor(() =>
    expect(BlobUtil.fs.unlink).toHaveBeenCalledWith(expect.stringMatching(/document_\d+\.(png|jpg)$/)),
  );
});
