/*
 * Asks for the gender with two cards that act as one radio group. There is no local copy of the
 * answer: a tap writes to the store at once, and the checked card is derived from what the store
 * returns. Continue therefore has nothing left to save and is simply onComplete.
 */
import { StyleSheet } from "react-native";

import { background, content } from "../../shared-core/tokens/FitColors";
import { Caption, FitText } from "../../shared-core/ui/FitText";
import { Disc, Row } from "../../shared-core/ui/layout";
import { OptionCard } from "../controls/OptionCard";
import { ProfileSetupLayout, StepHeading, type StepProps } from "../ProfileSetupLayout";
import { useProfileSetupStore } from "../useProfileSetupStore";

/**
 * The value is both the stored answer and the text on the card, so rewording it would change what
 * is stored. The const assertion keeps the values as literal types instead of plain strings.
 */
const CHOICES = [
  { value: "Male", letter: "M", pronouns: "He / him" },
  { value: "Female", letter: "F", pronouns: "She / her" },
] as const;

/**
 * A null gender means no answer yet. Since a tap is stored straight away, going back instead of
 * continuing does not undo it.
 */
function useProfileSetupGender(onComplete: () => void) {
  const { gender, setGender } = useProfileSetupStore();
  return { gender, canContinue: gender !== null, handleSelect: setGender, handleContinue: onComplete };
}

export function ProfileSetupGenderScreen({ onComplete, onBack }: StepProps) {
  const { gender, canContinue, handleSelect, handleContinue } = useProfileSetupGender(onComplete);

  return (
    <ProfileSetupLayout currentStep={2} onBack={onBack} ctaDisabled={!canContinue} onCta={handleContinue}>
      <StepHeading title="What's your gender?">We use this to calculate your daily calorie burn.</StepHeading>
      <Row role="radiogroup" aria-label="Gender" gap={12}>
        {CHOICES.map(({ value, letter, pronouns }) => {
          // Besides the radio state, this swaps the disc from pale with a colored letter to filled
          // with a white one. The disc is hidden from screen readers, as the letter only repeats
          // the value.
          const checked = value === gender;
          return (
            <OptionCard
              key={value}
              role="radio"
              checked={checked}
              onPress={() => handleSelect(value)}
              style={styles.card}
            >
              <Disc aria-hidden size={88} color={checked ? background.primary.default : background.primary.quaternary}>
                <FitText
                  variant="h1Bold"
                  color={checked ? content.gray.white : content.primary.default}
                  style={styles.letter}
                >
                  {letter}
                </FitText>
              </Disc>
              <FitText variant="body1SemiBold">{value}</FitText>
              <Caption>{pronouns}</Caption>
            </OptionCard>
          );
        })}
      </Row>
    </ProfileSetupLayout>
  );
}

/**
 * Equal flex gives both cards the same width whatever their text.
 */
const styles = StyleSheet.create({
  card: { flex: 1, flexDirection: "column", gap: 8, paddingVertical: 24 },
  letter: { fontSize: 34, lineHeight: 42 },
});
