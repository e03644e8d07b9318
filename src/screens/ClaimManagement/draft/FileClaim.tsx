/*
 * Collects the first step of a claim and saves it as a draft before the upload step opens. Each
 * edit goes through `change` into one form state, from which `draftOf` derives on every render
 * either a draft or nothing, and nothing disables the button. Saving reads the stored claim id
 * first, so that an existing draft is updated, and stores the id it gets back. On opening, the
 * screen also checks whether the stored claim was submitted already, and the balance it shows
 * comes from the shared user record.
 */
import { useRef, useState } from "react";
import type { ScrollView } from "react-native";

import { createDraftClaim } from "@/api/claims";
import { wasAnswered } from "@/api/core/failures";
import { getDynamicSpecialization } from "@/api/doctors";
import { LoadFailure } from "@/components/feedback/LoadFailure";
import { toastFailure } from "@/components/feedback/toastFailure";
import { TextInputView } from "@/components/fields/TextInputView";
import { CustomFontTextView } from "@/components/text/CustomFontTextView";
import { readAmount } from "@/model/amount";
import type { ClaimDraft } from "@/model/claim";
import { NavigateTo } from "@/navigation/NavigationHelpers";
import type { ScreenProps } from "@/navigation/routeParams";
import { refreshBalances } from "@/services/account/freshBalance";
import { useFreshBalances } from "@/services/account/useFreshBalances";
import { removeSpecialCharactersAndNumbers } from "@/services/people/names";
import { exactPrice } from "@/services/texts/price";
import { AppStorageKeys } from "@/state/AppStorageKeys";
import { useUser } from "@/state/hooks";
import { getDataOrNull, setData } from "@/state/KeyValueStorage";
import { useOnMount } from "@foundation/hooks/useOnMount";
import { useAction } from "@foundation/loading/useAction";
import { useLoad } from "@foundation/loading/useLoad";
import { useBlockBackWhile } from "@foundation/screen/useBlockBackWhile";
import { log } from "@platform/log";

import { LayoutContainer } from "../LayoutContainer";
import { BLANK_CLAIM, CATEGORIES, type ClaimForm, RELATIONS, amountError, draftOf } from "./claimForm";
import { CustomeDropdownPicker } from "./CustomeDropdownPicker";
import { forgetSubmittedClaim } from "./forgetSubmittedClaim";
import { PatientSelection } from "./PatientSelection";

/**
 * Names the lists of which one at a time may be open.
 */
type List = "relation" | "category" | "speciality";

/** A patient who comes back, from a later step or another day, changes the same draft. */
const saveDraft = async (token: string | undefined, draft: ClaimDraft) =>
  createDraftClaim(token, draft, await getDataOrNull(AppStorageKeys.CLAIM_ID));

export function FileClaim(screen: ScreenProps<"FileClaim">) {
  const user = useUser();
  const { token, opd_balance } = user;
  // Undefined when no amount can be read from the record; the form then sets no upper limit.
  const balance = readAmount(opd_balance);
  // The limit must be that of the plan as it is now, not the one an earlier screen has shown.
  useFreshBalances();
  // Loaded when the screen opens, whichever category is chosen later. A failure is shown only
  // under the consultation category, the one that needs the list.
  const specialities = useLoad(async () => (await getDynamicSpecialization()).data ?? [], []);
  const [claim, setClaim] = useState(BLANK_CLAIM);
  const [openList, setOpenList] = useState<List>();
  // Lets the speciality list scroll the page to itself once it has opened.
  const page = useRef<ScrollView>(null);
  const { category } = claim;
  // Derived rather than stored, so a new balance can enable or disable the button without any edit
  // to the form.
  const draft = draftOf(claim, balance);

  const saving = useAction(saveDraft, {
    onSuccess(claim_data) {
      // Stored without waiting: if it fails, that is logged and the patient still goes on to the
      // uploads.
      setData(AppStorageKeys.CLAIM_ID, String(claim_data.claim_id)).catch(log.warn);
      NavigateTo(screen, "UploadAttachments", { claim_data });
    },
    onError(failure) {
      // Only a failure that the server answered leads to new balances. Without a connection,
      // asking again would fail as well, and the patient should be told once.
      toastFailure(failure);
      // The plan's balance may have changed, or the plan itself.
      if (wasAnswered(failure)) void refreshBalances();
    },
  });
  // Keeps the patient on this screen until the save has ended, as its success opens the next step.
  useBlockBackWhile(saving.busy);

  // Not awaited, so the form can be filled in while the last claim is looked up.
  useOnMount(() => void forgetSubmittedClaim(user));

  // Merges the given fields into the form and leaves the others. A relation picked earlier
  // therefore survives a switch to "Myself" and back; `draftOf` ignores it in between.
  function change(changes: Partial<ClaimForm>) {
    setClaim({ ...claim, ...changes });
    // This is what closes a list after a choice, since the picker does not do so itself. Typing in
    // a text field closes an open list too.
    setOpenList(undefined);
  }

  // Gives a picker its open state and its toggle. All pickers share `openList`: with "relation"
  // open, a press on "category" stores that name, and the relation list closes in the same render.
  const list = (name: List) => ({
    open: openList === name,
    // A press on the field whose list is open closes it; a press on another field moves the open
    // state there.
    onToggle: () => setOpenList(openList === name ? undefined : name),
  });

  return (
    <LayoutContainer
      step={1}
      buttonText="Save and Continue"
      disableButton={!draft}
      loading={saving.busy}
      onButtonPress={() => draft && saving.run(token, draft)}
      pageRef={page}
    >
      <CustomFontTextView variant="body">
        Fill out the following fields to initiate the process of medical Expense Reimbursement.
      </CustomFontTextView>
      <PatientSelection forFamily={claim.forFamily} onSelect={(forFamily) => change({ forFamily })} />
      {claim.forFamily && (
        <CustomeDropdownPicker
          {...list("relation")}
          heading="Relation"
          placeHolder="Select Relation"
          data={RELATIONS}
          textOf={String}
          selected={claim.relation}
          onSelect={(relation) => change({ relation })}
        />
      )}
      <TextInputView
        heading="Patient Name (as per CNIC)*"
        placeHolder="e.g. Ayesha Khan"
        value={claim.patientName}
        onChangeText={(patientName) => change({ patientName })}
      />
      <CustomeDropdownPicker
        {...list("category")}
        heading="Claim Category"
        placeHolder="Select claim category"
        data={CATEGORIES}
        textOf={({ text }) => text}
        selected={category}
        onSelect={(chosen) => change({ category: chosen })}
      />
      {category?.provider && (
        <TextInputView
          heading={category.provider[0]}
          placeHolder={category.provider[1]}
          maxLength={50}
          value={claim.providers[category.value] ?? ""}
          onChangeText={(text) =>
            change({ providers: { ...claim.providers, [category.value]: removeSpecialCharactersAndNumbers(text) } })
          }
        />
      )}
      {category?.value === "APPOINTMENT" &&
        (specialities.error ? (
          <LoadFailure compact error={specialities.error} onRetry={specialities.reload} />
        ) : (
          <CustomeDropdownPicker
            {...list("speciality")}
            heading="Doctor Speciality"
            placeHolder="Select Speciality"
            data={specialities.data ?? []}
            textOf={(item) => item.specialization_name}
            selected={claim.speciality}
            onSelect={(speciality) => change({ speciality })}
            // The longest list opens at the foot of the form, where the button would hide it.
            onOpened={(y) => page.current?.scrollTo({ y })}
          />
        ))}
      {category && (
        <TextInputView
          heading={category.amount}
          headingRight={() => <RemainingLimit balance={balance} />}
          placeHolder="e.g. Rs.500"
          keyboardType="number-pad"
          value={claim.amounts[category.value] ?? ""}
          onChangeText={(text) => change({ amounts: { ...claim.amounts, [category.value]: text } })}
          error={amountError(claim, balance)}
        />
      )}
    </LayoutContainer>
  );
}

/**
 * Gets the same balance that `amountError` compares with, so the limit shown and the error under
 * the field agree.
 */
const RemainingLimit = ({ balance }: { balance: number | undefined }) => (
  <CustomFontTextView variant="muted">
    Your remaining limit is <CustomFontTextView variant="label">{exactPrice(balance)}</CustomFontTextView>
  </CustomFontTextView>
);
