/*
 * Shows the patient's referral offer, with a link to copy or to send as an invitation.
 * `useReferral` owns the loading, the copying and the sharing; the code here turns its result into
 * a loader, a failure or the offer. The offer wins over a failure, so an error with data still at
 * hand leaves the page standing.
 */
import Gift from "lucide-react-native/icons/gift";
import { View, StyleSheet } from "react-native";

import { AnimatedPressable } from "@/components/animations/AnimatedPressable";
import { LoadFailure } from "@/components/feedback/LoadFailure";
import { HVBaseComponent } from "@/components/HVBaseComponent";
import { Disc } from "@/components/layout/Disc";
import { Screen } from "@/components/layout/Screen";
import { TitleBar } from "@/components/layout/TitleBar";
import { AppText } from "@/components/text/AppText";
import { Colors } from "@/components/tokens/Colors";
import { readAmount } from "@/model/amount";
import type { ReferralInfo } from "@/model/referral";
import { GoBack } from "@/navigation/NavigationHelpers";
import type { ScreenProps } from "@/navigation/routeParams";
import { WEB_ADDRESS } from "@/services/addresses/siteAddresses";
import { PLEASE_WAIT } from "@/services/texts/labels";
import { pkrCommaSeparatedCurrency } from "@/services/texts/price";
import { Touchable } from "@foundation/press/Touchable";
import { openLink } from "@platform/links";
import { log } from "@platform/log";
import { linkPress } from "@platform/textLinks";

import { useReferral } from "./useReferral";

const GREY = Colors.content.gray.secondary;

/**
 * The press does not wait for the link to open, so a rejection is caught and logged here;
 * otherwise nobody would handle it.
 */
const openTerms = () => void openLink(`${WEB_ADDRESS}/terms-of-use`).catch(log.warn);

/**
 * Names the reward only if `readAmount` can read it. A reward that reads as 1500 gives "Earn Rs.
 * 1,500 by inviting friends", and an unreadable one gives the sentence without a sum.
 */
const headlineOf = ({ referral_amount: reward }: ReferralInfo) =>
  readAmount(reward) === undefined
    ? "Earn by inviting friends"
    : `Earn ${pkrCommaSeparatedCurrency(reward)} by inviting friends`;

/**
 * The loader lies over the page instead of replacing it, so an offer that is already there stays
 * visible while loading. An offer can come with an empty link: the text is still shown, but Copy
 * turns grey and both Copy and Invite Now are disabled, as there would be nothing to pass on.
 */
export function Referral(screen: ScreenProps<"Referral">) {
  const { data: offer, loading, error, reload, copy, invite } = useReferral();

  return (
    <Screen
      scroll
      header={<TitleBar title="Refer a Friend" onBack={() => GoBack(screen)} />}
      overlay={HVBaseComponent.renderLoaderWithText(PLEASE_WAIT, loading)}
    >
      {!offer && !loading && <LoadFailure error={error} onRetry={reload} />}
      {offer && (
        <View style={styles.page}>
          <View style={styles.offer}>
            <Disc size={80} color={Colors.background.primary.light}>
              <Disc size={50}>
                <Gift size={26} color={Colors.content.primary.default} />
              </Disc>
            </Disc>
            <AppText role="heading" variant="h2SemiBold" align="center">
              {headlineOf(offer)}
            </AppText>
            <AppText color={GREY} align="center">
              Referral reward will be given when your friend or family book an appointment and consult with doctor
            </AppText>
          </View>
          <AppText variant="body3Medium">Your invite link</AppText>
          <View style={styles.field}>
            <AppText selectable numberOfLines={1} color={GREY} style={styles.link}>
              {offer.link}
            </AppText>
            <Touchable disabled={!offer.link} onPress={copy}>
              <AppText variant="body3Bold" color={offer.link ? Colors.content.primary.default : GREY}>
                Copy
              </AppText>
            </Touchable>
          </View>
          <AnimatedPressable label="Invite Now" disabled={!offer.link} onPress={invite} style={styles.invite} />
          <AppText color={GREY} align="center" style={styles.apart}>
            Other{" "}
            <AppText {...linkPress(openTerms)} style={styles.terms}>
              Terms and conditions
            </AppText>{" "}
            applies
          </AppText>
        </View>
      )}
    </Screen>
  );
}

/**
 * `link` takes the width that Copy leaves, and its `minWidth` of 0 lets it shrink below the length
 * of its text. A long link is thus cut to one line and does not push Copy out of the field.
 */
const styles = StyleSheet.create({
  page: { gap: 8, paddingHorizontal: 21, paddingTop: 86, paddingBottom: 24 },
  offer: { alignItems: "center", gap: 12, marginBottom: 28 },
  field: {
    flexDirection: "row",
    alignItems: "center",
    gap: 12,
    minHeight: 40,
    paddingHorizontal: 12,
    paddingVertical: 8,
    borderWidth: 1,
    borderRadius: 8,
    borderColor: Colors.stroke.gray.default,
  },
  link: { flex: 1, minWidth: 0 },
  invite: { width: "auto", marginTop: 8, marginHorizontal: 11 },
  apart: { marginTop: 8 },
  terms: { textDecorationLine: "underline" },
});
