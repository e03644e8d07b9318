/*
 * Puts the question of whom the booking is for above the matching section, and owns the sheet that
 * adds or edits a person. The choice itself lives in `patients`, so the question, the cards and
 * the sheet all act on the same state. Only the sheet's visibility, mode and member are kept here.
 * A settled save goes to `patients.reload`, which refreshes the cards.
 */
import { useState, type ReactNode } from "react";

import { LoadFailure } from "@/components/feedback/LoadFailure";
import { OutlinedCard } from "@/components/layout/OutlinedCard";
import type { PatientRecord } from "@/model/patient";

import { FamilySection } from "./FamilySection";
import type { MemberFormMode } from "./memberForm";
import { MemberFormBottomSheet } from "./MemberFormBottomSheet";
import { MyselfSection } from "./MyselfSection";
import { QUESTION_CONFIG, QuestionnaireSection } from "./QuestionnaireSection";
import type { PatientChoiceState } from "./usePatientChoice";

type Props = {
  patients: PatientChoiceState;
  question?: string;
  /** On the user's own card. */
  showsAge?: boolean;
  /** Heads the card: what is being booked, and any questions of its own. */
  children: ReactNode;
};

/** Asks whom a consultation is for, and lets the user add or correct that person on the spot. */
export function PatientStep({
  patients,
  question = QUESTION_CONFIG.consultation_for.question,
  showsAge,
  children,
}: Props) {
  // Closing changes `visible` alone, so the title and fields do not switch to another mode while
  // the sheet goes away.
  const [sheet, setSheet] = useState<{ visible: boolean; mode: MemberFormMode; member?: PatientRecord }>({
    visible: false,
    mode: "add",
  });
  // Used as the sheet's `key`. Each opening raises it, say from 0 to 1, which remounts the form
  // with the new member's values; without that the previous text would remain. Closing leaves it
  // alone.
  const [openings, setOpenings] = useState(0);

  function openBottomSheet(mode: MemberFormMode, member?: PatientRecord) {
    // Editing a family member also selects them. Adding passes no `memberId`, so it replaces any
    // earlier pick with a family choice that names nobody. Editing the user's own details leaves
    // the choice as it is.
    if (mode !== "myself") patients.choose({ consultationFor: "family", memberId: member?.patient_id });
    setOpenings(openings + 1);
    setSheet({ visible: true, mode, member });
  }

  // Any answer other than "family", including one not known yet, leads to the user's own section.
  // `choose` replaces the whole choice, so answering "myself" and then "family" again drops the
  // member picked before.
  return (
    <>
      <OutlinedCard>
        {children}
        <QuestionnaireSection
          question={question}
          options={QUESTION_CONFIG.consultation_for.options}
          answer={patients.consultationFor}
          onAnswer={(consultationFor) => patients.choose({ consultationFor })}
        />
      </OutlinedCard>
      {patients.consultationFor === "family" ? (
        <FamilySection
          patients={patients}
          onAdd={() => openBottomSheet("add")}
          onEdit={(member) => openBottomSheet("update", member)}
        />
      ) : (
        <MyselfSection patients={patients} showsAge={showsAge} onEdit={(own) => openBottomSheet("myself", own)} />
      )}
      {Boolean(patients.error) && !patients.loading && (
        <LoadFailure compact error={patients.error} onRetry={patients.retry} />
      )}
      <MemberFormBottomSheet
        key={openings}
        {...sheet}
        onSaved={patients.reload}
        onClose={() => setSheet((current) => ({ ...current, visible: false }))}
      />
    </>
  );
}
