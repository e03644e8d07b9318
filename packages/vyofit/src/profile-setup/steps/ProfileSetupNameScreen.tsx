import { useEffect, useRef } from "react";
import { Pressable, type TextInput, Keyboard, StyleSheet } from "react-native";

import { stroke } from "../../shared-core/tokens/FitColors";
import { fitTypography } from "../../shared-core/tokens/fitTypography";
import { black } from "../../shared-core/tokens/rgba";
import { FitInput } from "../../shared-core/ui/FitInput";
import { filterName } from "../answerRules";
import { ProfileSetupLayout, StepHeading, type StepProps } from "../ProfileSetupLayout";
import { saveAnswers, useProfileSetupStore } from "../useProfileSetupStore";

const FOCUS_DELAY_MS = 300;

export function ProfileSetupNameScreen({ onComplete, onBack }: StepProps) {
  const name = useProfileSetupStore((answers) => answers.name);
  const field = useRef<TextInput>(null);

  useEffect(() => {
    const timer = setTimeout(() => field.current?.focus(), FOCUS_DELAY_MS);
    return () => clearTimeout(timer);
  }, []);

  function handleContinue() {
    saveAnswers({ name: name.trim() });
    onComplete();
  }

  return (
    <ProfileSetupLayout currentStep={1} onBack={onBack} ctaDisabled={!name.trim()} onCta={handleContinue}>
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
        onChangeText={(text) => saveAnswers({ name: filterName(text) })}
        style={styles.field}
      />
    </ProfileSetupLayout>
  );
}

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
