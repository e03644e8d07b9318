/*
 * Checks, for the listing and the details alike, that a claim paid while another screen lay on top
 * shows as paid after going back.
 */
import { act, screen } from "@testing-library/react-native";

import { openDestination } from "@/navigation/NavigationService";
import { openRoute } from "@test/openRoute";
import { phone } from "@test/phone";
import { sandbox } from "@test/sandbox";

test.each(["ClaimListing", "ClaimDetails"] as const)(
  "a claim that was paid while %s was covered is paid there too",
  async (route) => {
    const claims = sandbox.world.claims;
    // Leaves a single claim, since `findByText` fails when several elements match.
    claims.splice(1);
    for (const claim of claims) claim.paidAt = undefined;
    await openRoute(route, { claim_id: claims[0]?.id ?? 0 }, { as: "insured" });
    await screen.findByText("Our team is verifying your documents.");
    await act(async () => openDestination({ name: "Referral" }));
    // The payment must happen after the screen is covered and before the back press.
    for (const claim of claims) claim.paidAt = Date.now();

    phone.pressBack();
    await screen.findByText(/has been sent to your bank/);
  },
);
