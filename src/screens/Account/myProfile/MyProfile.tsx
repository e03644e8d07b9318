import { StyleSheet } from "react-native";

import { Button } from "@/components/buttons/Button";
import { FieldError } from "@/components/fields/FieldError";
import { formField } from "@/components/fields/formField";
import { FormInput } from "@/components/fields/FormInput";
import { FormHeader } from "@/components/layout/FormHeader";
import { Screen } from "@/components/layout/Screen";
import type { ScreenProps } from "@/navigation/routeParams";
import { BirthDateField, EmailField, GenderField, NameField, PhoneField } from "@/widgets/person/PersonFields";

import { DeleteAccountDialog } from "./DeleteAccountDialog";
import { DeleteAccountRow } from "./DeleteAccountRow";
import { ProfileSummary } from "./ProfileSummary";
import { useMyProfile } from "./useMyProfile";

export function MyProfile({ navigation, route }: ScreenProps<"UpdateProfile">) {
  const profile = useMyProfile(navigation);
  const { form, saving, deletion, requestError, confirmingDeletion } = profile;

  return (
    <Screen scroll header={<FormHeader title="My Profile" />} contentStyle={formField.form}>
      <ProfileSummary user={profile.user} />
      <NameField form={form} placeholder="Enter your name" />
      <EmailField form={form} />
      <BirthDateField form={form} />
      <PhoneField form={form} readOnly />
      {!route.params.passwordSet && (
        <FormInput
          required
          secureTextEntry
          showSecureToggle
          label="Account Password for Future Login"
          placeholder="Enter new password"
          autoCapitalize="none"
          autoComplete="new-password"
          autoCorrect={false}
          value={profile.password}
          onChangeText={profile.setPassword}
        />
      )}
      <GenderField form={form} />
      {!confirmingDeletion && <FieldError role="alert" error={requestError} style={formField.error} />}
      <Button look="primary" size="large" loading={saving} onPress={profile.handleSave} style={styles.save}>
        Update Profile
      </Button>
      <DeleteAccountRow deleting={deletion.busy} onPress={profile.askToDelete} />
      <DeleteAccountDialog
        visible={confirmingDeletion}
        deleting={deletion.busy}
        error={requestError}
        onConfirm={deletion.run}
        onClose={profile.closeDialog}
      />
    </Screen>
  );
}

const styles = StyleSheet.create({
  save: { marginTop: 8 },
});
