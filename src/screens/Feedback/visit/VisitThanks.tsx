/*
 * Closes the visit form with one of three endings, chosen from the draft that was sent. A
 * satisfied visit shows the success picture and thanks, a visit without satisfaction shows the sad
 * picture, an apology and a WhatsApp contact, and a missed visit gets the thanks alone. Each of
 * them offers to book another appointment.
 */
import { StyleSheet } from "react-native";

import { FEEDBACK_SAD_FEEDBACK, IC_FEEDBACK_RATING, IC_FEEDBACK_SUCCESS } from "@/assets/feedbackImages";
import { FadeInView } from "@/components/animations/FadeInView";
import { Button } from "@/components/buttons/Button";
import { FooterBar } from "@/components/layout/FooterBar";
import { Screen } from "@/components/layout/Screen";
import { CustomFontTextView } from "@/components/text/CustomFontTextView";
import { WhatsAppFab } from "@/widgets/calls/WhatsAppFab";
import { Picture } from "@foundation/pictures/Picture";

import type { VisitDraft } from "./visitDraft";

type Props = { draft: VisitDraft; docName: string; helpNumber: string | undefined; onBook: () => void };

export function VisitThanks({ draft: { visited, satisfied }, docName, helpNumber, onBook }: Props) {
  // `satisfied` counts only together with `visited`: a draft can hold satisfied false from an
  // edited feedback and still say that the visit did not take place, and then no apology is due.
  // Patients who are satisfied but not insured do not get here, as `useVisitFeedback` sends them
  // to the follow-up offer.
  return (
    <Screen
      edges={["bottom"]}
      footer={
        <FooterBar>
          <Button look="navy" size="large" commits onPress={onBook}>
            Book Another Appointment
          </Button>
        </FooterBar>
      }
    >
      <FadeInView style={styles.thanks}>
        {visited && (
          <>
            <Picture source={satisfied ? IC_FEEDBACK_SUCCESS : FEEDBACK_SAD_FEEDBACK} size={100} />
            <Picture source={IC_FEEDBACK_RATING} style={styles.rating} />
          </>
        )}
        {visited && !satisfied ? (
          <>
            <CustomFontTextView variant="text" style={styles.centred}>
              {`We are sorry to hear that you did not have \n a good experience with Dr. ${docName}.`}
            </CustomFontTextView>
            <CustomFontTextView variant="title">Let us help you!</CustomFontTextView>
            <WhatsAppFab phoneNumer={helpNumber} />
          </>
        ) : (
          <CustomFontTextView role="heading" variant="heading" style={styles.centred}>
            Thank you for your feedback!
          </CustomFontTextView>
        )}
      </FadeInView>
    </Screen>
  );
}

const styles = StyleSheet.create({
  thanks: { flex: 1, alignItems: "center", justifyContent: "center", gap: 16, padding: 16 },
  rating: { width: 160, height: 32 },
  centred: { textAlign: "center" },
});
