/*
 * Lays out the profile screen around the state from `useProfileForm`: header with Skip, fields, a
 * sticky Save button, a loader and a dialog for a rejected referral code. Save and both dialog
 * buttons call back into that state, while Skip leaves through `handleSkipPressed` without saving
 * anything.
 */
import { ScrollView, StyleSheet, View } from "react-native";

import { IC_MAIN_LOGO } from "@/assets/imageAssets";
import { StickyButtonsView } from "@/components/buttons/StickyButtonsView";
import { ErrorDialog } from "@/components/dialogs/ErrorDialog";
import { HVBaseComponent } from "@/components/HVBaseComponent";
import { Screen } from "@/components/layout/Screen";
import { CustomFontTextView } from "@/components/text/CustomFontTextView";
import { ClassicColors } from "@/components/tokens/ClassicColors";
import { fontStyle } from "@/components/tokens/fontStyle";
import type { UserInfo } from "@/model/user";

import { handleSkipPressed, type Host } from "./afterSave";
import { HeaderWithLogo } from "./HeaderWithLogo";
import { ProfileFields } from "./ProfileFields";
import { useProfileForm } from "./useProfileForm";

/**
 * `saved` only supplies first values, so the parent has to remount this component, through its
 * key, when the saved profile arrives later.
 */
type Props = { host: Host; saved?: UserInfo; loading: boolean };

export function ProfileForm({ host, saved, loading }: Props) {
  const form = useProfileForm(host, saved);
  // `rejection` is set only while the user still has to answer the dialog. `retry` closes it,
  // empties the code and leaves an error on the field.
  const { rejection, retry } = form.referral;

  // Save has no handler while the saved profile loads, so blank first values cannot be sent over
  // it. A missing name only greys the button: a press still runs validation, which is what shows
  // the error.
  return (
    <Screen
      footer={
        <StickyButtonsView
          getButtonText="Save"
          onButtonPressed={loading ? undefined : form.save}
          buttonStyle={!form.person.name && styles.nameless}
        />
      }
    >
      <ScrollView keyboardShouldPersistTaps="handled">
        <HeaderWithLogo leftImage={IC_MAIN_LOGO} rightText="Skip" onRightButtonPress={() => handleSkipPressed(host)} />
        <View style={styles.titles}>
          <CustomFontTextView role="heading" style={fontStyle.heading1}>
            Set up your Profile
          </CustomFontTextView>
          <CustomFontTextView style={fontStyle.normalLarge}>Add Necessary Info to complete setup</CustomFontTextView>
        </View>
        <ProfileFields form={form} companyName={saved?.company_name} />
      </ScrollView>
      {HVBaseComponent.renderLoaderWithText("Please wait", loading || form.saving)}
      {rejection && (
        <ErrorDialog
          visible
          {...rejection}
          closeDialog={retry}
          firstButtonText="RETRY"
          firstButtonPressed={retry}
          secondButtonText="FINISH SETUP"
          secondButtonPressed={form.saveWithoutCode}
        />
      )}
    </Screen>
  );
}

const styles = StyleSheet.create({
  titles: { gap: 4, marginHorizontal: 16, marginTop: 32 },
  nameless: { backgroundColor: ClassicColors.app_gray },
});
