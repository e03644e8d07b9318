/*
 * Shows the doctors of a referral as radio rows and reports the chosen one to the server. The
 * choice lives in local state: it enables "Finish", which either sends the report or, for "None Of
 * These", simply leaves. The screen also closes when the report fails, after a toast with the
 * reason. The back key does not leave but opens a reminder to choose.
 */
import Hospital from "lucide-react-native/icons/hospital";
import { useState } from "react";
import { ScrollView, StyleSheet, View } from "react-native";

import { failureText } from "@/api/core/failures";
import { bookCampaignComplete } from "@/api/hospitals";
import { IC_MAIN_LOGO } from "@/assets/imageAssets";
import { StickyButtonsView } from "@/components/buttons/StickyButtonsView";
import { ErrorDialog } from "@/components/dialogs/ErrorDialog";
import { HVBaseComponent } from "@/components/HVBaseComponent";
import { Screen } from "@/components/layout/Screen";
import { CustomFontTextView } from "@/components/text/CustomFontTextView";
import { ClassicColors } from "@/components/tokens/ClassicColors";
import { commonStyles } from "@/components/tokens/commonStyles";
import type { CampaignDoctor } from "@/model/hospital";
import { GoBack } from "@/navigation/NavigationHelpers";
import type { ScreenProps } from "@/navigation/routeParams";
import { useToken } from "@/state/hooks";
import { useAction } from "@foundation/loading/useAction";
import { Picture } from "@foundation/pictures/Picture";
import { useBackKey } from "@foundation/screen/useBackKey";

import { DoctorChoice, NoneChoice } from "./choices";

/**
 * Serves as the visible heading and as the accessible label of the radio group, so both stay the
 * same.
 */
const HEADING = "Select the doctor you want to see";

/** Asks a user referred by a partner clinic which of its doctors they came to see. "Finish" is the only way out. */
export function HospitalDoctors({ navigation, route }: ScreenProps<"HospitalDoctors">) {
  const { doctorListing, hospitalName, referralCode, campaignType, type } = route.params;
  const token = useToken();
  // Undefined means nothing has been chosen yet and keeps "Finish" disabled, whereas "none" is a
  // valid answer that enables it. A doctor is held as the very object from the route's list, which
  // is why the rows can compare by identity.
  const [choice, setChoice] = useState<CampaignDoctor | "none">();
  const [reminding, setReminding] = useState(false);
  const closeReminder = () => setReminding(false);
  // Shared by all three ways to end: the "none" answer, a successful report and a failed one.
  const leave = () => GoBack({ navigation });

  useBackKey(() => setReminding(true));

  // The doctor is passed in when the action runs, while the referral code, campaign type and type
  // come from the route. Choosing doctor 1005 and finishing thus sends 1005 along with those three
  // and the user's token.
  const completion = useAction(
    ({ id }: CampaignDoctor) => bookCampaignComplete({ referralCode, campaignType, type, doctorId: id }, token),
    {
      onSuccess: leave,
      // A failed report is not retried here. The user leaves all the same, since the back key
      // offers no other way past a server that keeps refusing.
      onError(failure) {
        HVBaseComponent.renderErrorToast(failureText(failure));
        leave();
      },
    },
  );

  // Three cases end here without effect: no choice, a report still running, and a screen that has
  // lost focus. The busy check stops a second press during the request, and the focus check stops
  // one after it, which would otherwise go back twice.
  function finish() {
    // The button can still be pressed while the screen slides away.
    if (!choice || completion.busy || !navigation.isFocused()) return;
    // This answer sends no request, so the server hears nothing of it.
    if (choice === "none") leave();
    else completion.run(choice);
  }

  // The footer holds the button outside the scroll view, so it stays in reach however long the
  // list of doctors is. The dialog's button and its own closing both only hide the reminder and
  // leave the choice as it was.
  return (
    <Screen footer={<StickyButtonsView getButtonText="Finish" isDisabled={!choice} onButtonPressed={finish} />}>
      <Picture source={IC_MAIN_LOGO} label="Heliva" style={styles.logo} />
      <ScrollView style={styles.panel} contentContainerStyle={styles.content}>
        <CustomFontTextView role="heading" numberOfLines={1} style={styles.heading}>
          {HEADING}
        </CustomFontTextView>
        <View style={styles.hospital}>
          <Hospital size={18} color={ClassicColors.app_blue} />
          <CustomFontTextView numberOfLines={1} style={styles.hospitalName}>
            {`Hospital: ${hospitalName}`}
          </CustomFontTextView>
        </View>
        <View role="radiogroup" aria-label={HEADING} style={styles.choices}>
          {doctorListing.map((doctor) => (
            <DoctorChoice
              key={doctor.id}
              doctor={doctor}
              chosen={choice === doctor}
              onPress={() => setChoice(doctor)}
            />
          ))}
          <NoneChoice chosen={choice === "none"} onPress={() => setChoice("none")} />
        </View>
      </ScrollView>
      <ErrorDialog
        visible={reminding}
        title="Please select a doctor"
        message='Please select the doctor you want to see or select the option "None of these".'
        firstButtonText="Ok"
        firstButtonPressed={closeReminder}
        closeDialog={closeReminder}
      />
    </Screen>
  );
}

const styles = StyleSheet.create({
  logo: { alignSelf: "center", width: 140, height: 40, marginVertical: 24 },
  panel: { borderTopLeftRadius: 24, borderTopRightRadius: 24, backgroundColor: ClassicColors.HOME_BACKGROUND_COLOR },
  content: { gap: 8, paddingHorizontal: 16, paddingVertical: 24 },
  heading: { ...commonStyles.semiBoldStyle, fontSize: 18, color: ClassicColors.title_color },
  hospital: { flexDirection: "row", alignItems: "center", gap: 8 },
  hospitalName: { ...commonStyles.regularTextStyle, flex: 1, fontSize: 14, color: ClassicColors.neutral_dark },
  choices: { gap: 10, marginTop: 10 },
});
