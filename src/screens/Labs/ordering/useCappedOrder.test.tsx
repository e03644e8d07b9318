/*
 * Runs the lab payment screen against the sandbox and checks that a cap refusal still reaches the
 * patient after they have left the checkout. The booking reply is held back so that the refusal
 * arrives only once another tab is open.
 */
import { act, screen } from "@testing-library/react-native";

import { navigateToSpecificTab } from "@/navigation/NavigationHelpers";
import { screenInView } from "@/navigation/NavigationService";
import { patientsOf } from "@sandbox/accounts/account";
import { seededAccount } from "@sandbox/accounts/seed";
import { LABS } from "@sandbox/labs/catalogue";
import { CAP_MESSAGE } from "@sandbox/labs/orderCap";
import { holdReply } from "@test/holdReply";
import { press } from "@test/interact";
import { openRoute } from "@test/openRoute";
import { sandbox } from "@test/sandbox";
import { labCart } from "@test/screens/labs";

test("an order that the cap stops is told of even when its checkout has been closed", async () => {
  const people = patientsOf(seededAccount(sandbox.world.accounts, "regular"));
  const mother = people.find(({ name }) => name === "Nasreen Khan");
  const patient = { patient_id: mother?.id ?? 0, profile_name: mother?.name, patient_phone: mother?.phone };
  const params = { patient, serviceMode: "LAB_VISIT" as const, prescriptions: [] };
  await openRoute("LabPaymentRedesigned", params, { as: "regular", state: labCart(LABS.partner) });
  await press("JazzCash");
  // Must come before the press on Proceed; otherwise the reply could arrive while the checkout is
  // still open, and the closed case would go untested.
  const answer = holdReply("lab-booking");
  await press("Proceed");
  await act(async () => navigateToSpecificTab(screenInView(), "Appointments"));
  await answer();
  // This is the assertion: findByText waits for the message and rejects if it never appears.
  await screen.findByText(CAP_MESSAGE);
});
