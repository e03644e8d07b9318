import { useState } from "react";

import { Row } from "../../shared-core/ui/layout";
import { type BirthDate, changeBirthDate, daysInMonth, readBirthDate, writeBirthDate } from "../answerRules";
import { DrumPicker } from "../controls/DrumPicker";
import { ProfileSetupLayout, StepHeading, type StepProps } from "../ProfileSetupLayout";
import { saveAnswers, useProfileSetupStore } from "../useProfileSetupStore";

const THIS_YEAR = new Date().getFullYear();
const FIRST_YEAR = THIS_YEAR - 100;
const SUGGESTED: BirthDate = { day: 1, month: 1, year: THIS_YEAR - 30 };

const count = (from: number, to: number) => Array.from({ length: to - from + 1 }, (_, index) => String(from + index));

const YEARS = count(FIRST_YEAR, THIS_YEAR - 8);
const MONTHS = ["Jan", "Feb", "Mar", "Apr", "May", "Jun", "Jul", "Aug", "Sep", "Oct", "Nov", "Dec"];

export function ProfileSetupDOBScreen({ onComplete, onBack }: StepProps) {
  // Nothing counts as chosen until a wheel has been moved.
  const [chosen, setChosen] = useState(() => readBirthDate(useProfileSetupStore.getState().dob));
  const date = chosen ?? SUGGESTED;
  const change = (part: Partial<BirthDate>) => setChosen((current) => changeBirthDate(current ?? SUGGESTED, part));

  function handleContinue() {
    saveAnswers({ dob: writeBirthDate(date) });
    onComplete();
  }

  return (
    <ProfileSetupLayout currentStep={3} onBack={onBack} ctaDisabled={!chosen} onCta={handleContinue}>
      <StepHeading title="What's your date of birth?">Your age helps tailor your calorie burn estimate.</StepHeading>
      <Row gap={12}>
        <DrumPicker
          label="Day"
          items={count(1, daysInMonth(date.month, date.year))}
          selectedIndex={date.day - 1}
          onSelect={(row) => change({ day: row + 1 })}
        />
        <DrumPicker
          label="Month"
          items={MONTHS}
          selectedIndex={date.month - 1}
          onSelect={(row) => change({ month: row + 1 })}
        />
        <DrumPicker
          label="Year"
          items={YEARS}
          selectedIndex={date.year - FIRST_YEAR}
          onSelect={(row) => change({ year: FIRST_YEAR + row })}
        />
      </Row>
    </ProfileSetupLayout>
  );
}
