/*
 * Asks for the details the user's profile still lacks and submits them together. Values, errors
 * and saving belong to the profile object passed in. The card adds the choice of fields and
 * whether the password is readable.
 */
import Info from "lucide-react-native/icons/info";
import { useState } from "react";
import { View } from "react-native";

import { eye, eye_off } from "@/assets/imageAssets";
import { Button } from "@/components/buttons/Button";
import { Input } from "@/components/fields/Input";
import { CustomFontTextView } from "@/components/text/CustomFontTextView";
import { ClassicColors } from "@/components/tokens/ClassicColors";

import { classic } from "../ClassicCard";
import { GenderSwitch, NO_MARGINS } from "../classicFields";
import { CollapsibleCard } from "./CollapsibleCard";
import type { useProfileCompletion } from "./useProfileCompletion";

/**
 * The type follows whatever the hook returns, and the type-only import adds no dependency at run
 * time.
 */
type Props = { profile: ReturnType<typeof useProfileCompletion>; onToggle: () => void };

export function ProfileCard({ profile, onToggle }: Props) {
  // lacks decides which fields appear, and values holds what has been entered in them.
  const { lacks, values } = profile;
  // Kept outside the folding content, so closing and reopening the card doesn't reset it. The
  // password starts hidden.
  const [hidePassword, setHidePassword] = useState(true);

  // Each field is shown on its own condition, so a user who lacks just a password sees that field
  // alone. Once passwordAdded is set the password can't be edited any more. The editable prop is
  // given as the text "true" or "false", not as a boolean.
  return (
    <CollapsibleCard title="Complete your profile" onToggle={onToggle}>
      {lacks.gender && <GenderSwitch gender={values.gender} onChange={(gender) => profile.change({ gender })} />}
      {lacks.age && (
        <Input
          {...NO_MARGINS}
          label="Age"
          placeholder="Age in years"
          keyboardType="numeric"
          text={values.age}
          error={profile.ageError}
          onChangeText={profile.changeAge}
        />
      )}
      {lacks.password && (
        <>
          <Input
            {...NO_MARGINS}
            label="Password"
            placeholder="Create a new password"
            secure={hidePassword}
            editable={profile.passwordAdded ? "false" : "true"}
            text={values.password}
            onChangeText={(password) => profile.change({ password })}
            rightImg={hidePassword ? eye_off : eye}
            onRightImgClick={() => setHidePassword(!hidePassword)}
          />
          <View style={classic.row}>
            <Info size={16} color={ClassicColors.neutral_Gray} />
            <CustomFontTextView variant="note" style={classic.fill}>
              Use this password the next time you login into heliva
            </CustomFontTextView>
          </View>
        </>
      )}
      <Button commits={profile.saves} onPress={profile.submit} style={classic.button} textStyle={classic.buttonText}>
        Update profile
      </Button>
    </CollapsibleCard>
  );
}
