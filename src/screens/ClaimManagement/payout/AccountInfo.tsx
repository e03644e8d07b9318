/*
 * Takes the account number and submits the claim with it, as the last step before the success
 * screen. When the submission fails, `submit` may look the claim up to learn whether it arrived
 * after all, and ends normally if it did. Only then is the stored claim id emptied, so a real
 * failure leaves the draft in place for another try.
 */
import { useRef, useState } from "react";

import { finalizeClaim, getClaimDetail } from "@/api/claims";
import { mayHaveArrived } from "@/api/core/failures";
import { TextInputView } from "@/components/fields/TextInputView";
import { HVBaseComponent } from "@/components/HVBaseComponent";
import { NavigateTo } from "@/navigation/NavigationHelpers";
import type { ScreenProps } from "@/navigation/routeParams";
import { AppStorageKeys } from "@/state/AppStorageKeys";
import { useToken } from "@/state/hooks";
import { setData } from "@/state/KeyValueStorage";
import { useAction } from "@foundation/loading/useAction";
import { useBlockBackWhile } from "@foundation/screen/useBlockBackWhile";
import { log } from "@platform/log";

import { toastClaimFailure } from "../documents/useClaimUploads";
import { LayoutContainer } from "../LayoutContainer";

export function AccountInfo(screen: ScreenProps<"AccountInfo">) {
  const { claim_data, bank } = screen.route.params;
  const token = useToken();
  const [iBAN, setIBAN] = useState("");

  /** The account of the first try that had no answer. The claim may have been submitted with it. */
  const unanswered = useRef<string>(undefined);

  async function submit() {
    const { claim_id } = claim_data;
    await finalizeClaim(claim_id, { ...bank, iBAN }, token).catch(async (failure: unknown) => {
      // Keeps the first such account: if A had no answer and B is tried next, this stays A.
      if (mayHaveArrived(failure)) unanswered.current ??= iBAN;
      // Looked up only for the account that may have arrived. With B entered after A, a submitted
      // claim may hold A, so B's failure is shown instead of a success.
      const claim = unanswered.current === iBAN && (await getClaimDetail(claim_id, token).catch(() => undefined));
      // A failed lookup proves nothing, so the first failure is the one reported.
      if (!claim || !claim.submitted_date) throw failure;
    });
    // Also when this screen has been closed meanwhile: the next claim must not update this one.
    setData(AppStorageKeys.CLAIM_ID, "").catch(log.warn);
  }

  const submission = useAction(submit, {
    onSuccess: () => NavigateTo(screen, "ClaimSuccess"),
    whenClosed: () => HVBaseComponent.renderSuccessToast("OPD Claim Submitted"),
    onError: toastClaimFailure,
  });
  // Going back during the submission would let the patient edit a claim that may already be
  // submitted.
  useBlockBackWhile(submission.busy);

  return (
    <LayoutContainer
      step={4}
      buttonText="Submit Claim Request"
      disableButton={submission.busy}
      onButtonPress={submission.run}
    >
      <TextInputView
        heading={bank.is_bank ? "Enter IBAN No." : "Enter Account No."}
        placeHolder="0000000000000"
        autoCapitalize="characters"
        value={iBAN}
        onChangeText={setIBAN}
      />
    </LayoutContainer>
  );
}
