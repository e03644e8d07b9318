/*
 * Shows one partner pharmacy's discount offer. Discountinfo loads the record by city and pharmacy
 * and switches between skeleton, failure and content; Offer lays out the loaded record as a
 * banner, the branches, and then the authoriser, note and terms where the record has them. Remark
 * is the shared layout for the authoriser and the note, and can end in a phone number that starts
 * a call.
 */
import type { LucideIcon } from "lucide-react-native";
import BadgePercent from "lucide-react-native/icons/badge-percent";
import NotebookText from "lucide-react-native/icons/notebook-text";
import type { ReactNode } from "react";
import { StyleSheet, View } from "react-native";

import { getPharamacyDetails } from "@/api/pharmacy";
import { LoadFailure } from "@/components/feedback/LoadFailure";
import { HtmlView } from "@/components/html/HtmlView";
import { Divider } from "@/components/layout/Divider";
import { Screen } from "@/components/layout/Screen";
import { CustomFontTextView } from "@/components/text/CustomFontTextView";
import { ClassicColors } from "@/components/tokens/ClassicColors";
import { classicTypography } from "@/components/tokens/classicTypography";
import type { ServerPhone } from "@/model/flags";
import type { PartnerPharmacyRecord } from "@/model/pharmacy";
import type { ScreenProps } from "@/navigation/routeParams";
import { AnalyticsService } from "@/services/analytics/AnalyticsService";
import { requestCallPhonePermission } from "@/services/device/calls";
import { phoneText } from "@/services/people/phone";
import { AvaiableLabListSkeleton } from "@/widgets/labs/AvaiableLabListSkeleton";
import { LeftImageCenterText } from "@/widgets/labs/LeftImageCenterText";
import { useLoad } from "@foundation/loading/useLoad";
import { Touchable } from "@foundation/press/Touchable";
import { besideText } from "@foundation/text/enlarged";

import { Branches } from "./Branches";
import { DiscountTag, PartnerBanner, PartnerLogo, useCityName } from "./partnerParts";

export function Discountinfo({ route: { params } }: ScreenProps<"Discountinfo">) {
  // labId carries the pharmacy's id here: the pharmacy listing passes pharmacy.id under that name.
  const { labId, city_id } = params;
  // The array names both values the request depends on, so a change of either loads again. The
  // screen view is logged on success and not on opening, because the pharmacy's name is known only
  // from the reply.
  const { data, loading, error, reload } = useLoad(() => getPharamacyDetails(city_id, labId), [city_id, labId], {
    onSuccess: ({ name }) =>
      AnalyticsService.logScreenView("Discount Information", "medicine", {
        profile_id: labId,
        profile_name: name,
        profile_category: "doctor's speciality",
      }),
  });

  // The failure covers any finished load that left no data, with or without an error, so an empty
  // reply still offers a retry and not a blank page.
  return (
    <Screen scroll header={<LeftImageCenterText text="Discount information" />}>
      {loading && <AvaiableLabListSkeleton />}
      {!loading && !data && <LoadFailure error={error} onRetry={reload} />}
      {data && <Offer pharmacy={data} />}
    </Screen>
  );
}

/**
 * The authoriser and the terms need a discount text as well as their own field, while the note
 * stands on its own. Branches is drawn in any case, since it has its own sentence for a pharmacy
 * without a discount.
 */
function Offer({ pharmacy }: { pharmacy: PartnerPharmacyRecord }) {
  const { name, discount_str, discount_authorized_by, authorizer_designation_str, terms_and_conditions } = pharmacy;

  // useCityName is a hook called in the middle of the markup. It runs on every render as it
  // stands, and must not move into one of the conditional blocks below. The designation goes in
  // brackets after the authoriser's name and is dropped, brackets included, when missing. The note
  // offers the first non-empty of the three phone numbers, in the order written.
  return (
    <>
      <PartnerBanner>
        <PartnerLogo pharmacy={pharmacy} />
        <View style={[styles.names, besideText().text]}>
          <CustomFontTextView role="heading" variant="heading" style={styles.white}>
            {name}
          </CustomFontTextView>
          <CustomFontTextView
            variant="caption"
            style={[styles.white, styles.city]}
          >{`${useCityName()}, Pakistan`}</CustomFontTextView>
        </View>
        <View style={styles.tag}>
          <DiscountTag text={discount_str} color={ClassicColors.white} />
        </View>
      </PartnerBanner>
      <View style={styles.body}>
        <Branches pharmacy={pharmacy} />
        {Boolean(discount_str && discount_authorized_by) && (
          <>
            <CustomFontTextView variant="strongSmall">
              Please show this screen to lab representative to avail discounts.
            </CustomFontTextView>
            <Remark icon={BadgePercent} label="Discount authorized by:">
              {discount_authorized_by + (authorizer_designation_str ? ` (${authorizer_designation_str})` : "")}
            </Remark>
          </>
        )}
        {Boolean(pharmacy.note) && (
          <Remark
            icon={NotebookText}
            label="Note: "
            number={pharmacy.pharmacy_phone || pharmacy.callcenter_number || pharmacy.call_center_number_for_apps}
          >
            {pharmacy.note}
          </Remark>
        )}
        {Boolean(discount_str && terms_and_conditions) && (
          <>
            <Divider />
            <CustomFontTextView role="heading" variant="strong">
              {"Terms & Conditions: "}
            </CustomFontTextView>
            <HtmlView html={terms_and_conditions} baseStyle={classicTypography.caption} tagsStyles={TERMS_TAGS} />
          </>
        )}
      </View>
    </>
  );
}

/**
 * Without a number, the remark is just its icon, label and text.
 */
type RemarkProps = { icon: LucideIcon; label: string; number?: ServerPhone; children: ReactNode };

/**
 * The number is a separate element beside the text, and the wrapping row moves it to the next line
 * when it doesn't fit. The promise from requestCallPhonePermission is dropped with void, so
 * nothing here waits for the call or reports its outcome.
 */
function Remark({ icon: Icon, label, number, children }: RemarkProps) {
  return (
    <View style={styles.remark}>
      <Icon size={18} color={ClassicColors.app_orange} />
      <View style={styles.names}>
        <CustomFontTextView variant="label">{label}</CustomFontTextView>
        <View style={styles.sentence}>
          <CustomFontTextView variant="bodySmall">{children}</CustomFontTextView>
          {number ? (
            <Touchable label={`Call ${phoneText(number)}`} onPress={() => void requestCallPhonePermission(number)}>
              <CustomFontTextView variant="link">{phoneText(number)}</CustomFontTextView>
            </Touchable>
          ) : null}
        </View>
      </View>
    </View>
  );
}

const { label: heading } = classicTypography;
/**
 * Headings from h1 to h4 all take the label style, so that the server's HTML can't bring in text
 * larger than the page's own headings. Built once outside the component, the object stays the same
 * between renders, and as const keeps "none" a literal type that the style accepts.
 */
const TERMS_TAGS = {
  h1: heading,
  h2: heading,
  h3: heading,
  h4: heading,
  a: { color: ClassicColors.app_blue, textDecorationLine: "none" },
} as const;

/**
 * names serves both the banner and the remarks. The tag may take at most 34% of the banner's
 * width, which leaves room for the pharmacy's name beside a long discount text.
 */
const styles = StyleSheet.create({
  names: { flex: 1, gap: 4 },
  tag: { maxWidth: "34%" },
  white: { color: ClassicColors.white },
  city: { fontSize: 10 },
  body: { gap: 16, padding: 16 },
  remark: { flexDirection: "row", gap: 10 },
  sentence: { flexDirection: "row", flexWrap: "wrap", alignItems: "center" },
});
