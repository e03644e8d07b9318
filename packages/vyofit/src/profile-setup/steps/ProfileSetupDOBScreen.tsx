/*
 * Asks for a date of birth with three wheels. The hook keeps the chosen date in local state,
 * starting from the store, and falls back to a suggested date for display while nothing is chosen.
 * The wheels work in row indexes, which the screen converts to and from real values, and the store
 * is written only on continue.
 */
import { useState } from "react";

import { useToday } from "@foundation/timing/useToday";

import { Row } from "../../shared-core/ui/layout";
import { type BirthDate, changeBirthDate, daysInMonth, readBirthDate, writeBirthDate } from "../answerRules";
import { DrumPicker } from "../controls/DrumPicker";
import { ProfileSetupLayout, StepHeading, type StepProps } from "../ProfileSetupLayout";
import { useProfileSetupStore } from "../useProfileSetupStore";

/**
 * Both ends are included: count(1, 3) gives "1", "2" and "3".
 */
const count = (from: number, to: number) => Array.from({ length: to - from + 1 }, (_, index) => String(from + index));

const buildDays = (maxDay: number) => count(1, maxDay);

const MONTHS = ["Jan", "Feb", "Mar", "Apr", "May", "Jun", "Jul", "Aug", "Sep", "Oct", "Nov", "Dec"];

function useProfileSetupDOB(onComplete: () => void) {
  const { dob, setDob } = useProfileSetupStore();
  const thisYear = new Date(useToday()).getFullYear();
  const suggested: BirthDate = { day: 1, month: 1, year: thisYear - 30 };
  // Nothing counts as chosen until a wheel has been moved.
  const [chosen, setChosen] = useState(() => readBirthDate(dob));
  const date = chosen ?? suggested;
  // The first move builds on the suggestion, so turning just the day wheel also accepts the
  // suggested month and year. The updater form makes a second change in the same render build on
  // the first instead of replacing it.
  const change = (part: Partial<BirthDate>) => setChosen((current) => changeBirthDate(current ?? suggested, part));

  // The length of the day wheel follows the month and year. The years run from 100 to 8 years ago,
  // both included, which makes 93 rows.
  return {
    ...date,
    maxDay: daysInMonth(date.month, date.year),
    firstYear: thisYear - 100,
    lastYear: thisYear - 8,
    canContinue: chosen !== undefined,
    handleDayChange: (day: number) => change({ day }),
    handleMonthChange: (month: number) => change({ month }),
    handleYearChange: (year: number) => change({ year }),
    handleContinue() {
      setDob(writeBirthDate(date));
      onComplete();
    },
  };
}

export function ProfileSetupDOBScreen({ onComplete, onBack }: StepProps) {
  // Rows count from 0, so day and month differ from their row by one, and a year's row is its
  // distance from firstYear: 1995 with a firstYear of 1925 is row 70.
  const dob = useProfileSetupDOB(onComplete);

  // Outside the scrolling body, which on Android would take the wheels' drags for itself.
  const wheels = (
    <>
      <StepHeading title="What's your date of birth?">Your age helps tailor your calorie burn estimate.</StepHeading>
      <Row gap={12}>
        <DrumPicker
          label="Day"
          items={buildDays(dob.maxDay)}
          selectedIndex={dob.day - 1}
          onSelect={(row) => dob.handleDayChange(row + 1)}
        />
        <DrumPicker
          label="Month"
          items={MONTHS}
          selectedIndex={dob.month - 1}
          onSelect={(row) => dob.handleMonthChange(row + 1)}
        />
        <DrumPicker
          label="Year"
          items={count(dob.firstYear, dob.lastYear)}
          selectedIndex={dob.year - dob.firstYear}
          onSelect={(row) => dob.handleYearChange(dob.firstYear + row)}
        />
      </Row>
    </>
  );

  return (
    <ProfileSetupLayout
      currentStep={3}
      onBack={onBack}
      stickyHeader={wheels}
      ctaDisabled={!dob.canContinue}
      onCta={dob.handleContinue}
    />
  );
}
