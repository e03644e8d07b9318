/*
 * Asks for the name in one text field whose value comes straight from the store. Each edit is
 * filtered and stored at once, so there is no local draft, and continue only has to trim the
 * result before calling onComplete.
 */
import { useEffect, useRef } from "react";
import { Pressable, type TextInput, Keyboard, StyleSheet } from "react-native";

import { stroke } from "../../shared-core/tokens/FitColors";
import { fitTypography } from "../../shared-core/tokens/fitTypography";
import { black } from "../../shared-core/tokens/rgba";
import { FitInput } from "../../shared-core/ui/FitInput";
import { filterName } from "../answerRules";
import { ProfileSetupLayout, StepHeading, type StepProps } from "../ProfileSetupLayout";
import { useProfileSetupStore } from "../useProfileSetupStore";

const FOCUS_DELAY_MS = 300;

function useProfileSetupName(onComplete: () => void) {
  const { name, setName } = useProfileSetupStore();

  function handleContinue() {
    // Trimming waits until here because doing it on each edit would swallow the space typed
    // between a first and a last name.
    setName(name.trim());
    onComplete();
  }

  // The test uses the trimmed name, so spaces alone do not enable the button.
  return {
    name,
    canContinue: name.trim() !== "",
    handleChange: (text: string) => setName(filterName(text)),
    handleContinue,
  };
}

export function ProfileSetupNameScreen({ onComplete, onBack }: StepProps) {
  const { name, canContinue, handleChange, handleContinue } = useProfileSetupName(onComplete);
  const field = useRef<TextInput>(null);

  // Runs once per mount. The cleanup cancels the focus if the step is left within the 300 ms.
  useEffect(() => {
    const timer = setTimeout(() => field.current?.focus(), FOCUS_DELAY_MS);
    return () => clearTimeout(timer);
  }, []);

  // The Pressable fills the area behind the content, so a tap beside the field closes the
  // keyboard. It comes first to lie under the later children, and is kept out of the accessibility
  // tree and the tab order.
  return (
    <ProfileSetupLayout currentStep={1} onBack={onBack} ctaDisabled={!canContinue} onCta={handleContinue}>
      <Pressable accessible={false} tabIndex={-1} onPress={Keyboard.dismiss} style={StyleSheet.absoluteFill} />
      <StepHeading title="What's your name?">Just so we know how to greet you</StepHeading>
      <FitInput
        ref={field}
        value={name}
        placeholder="Your name here"
        placeholderTextColor={black(0.1)}
        autoCapitalize="words"
        autoCorrect={false}
        maxLength={50}
        returnKeyType="done"
        onChangeText={handleChange}
        style={styles.field}
      />
    </ProfileSetupLayout>
  );
}

/**
 * The typography is spread first so that the font size and line height below override it.
 */
const styles = StyleSheet.create({
  field: {
    ...fitTypography.h1Bold,
    position: "relative",
    marginTop: 32,
    paddingVertical: 12,
    fontSize: 34,
    lineHeight: 42,
    borderBottomWidth: 1,
    borderColor: stroke.primary.light,
  },
});
