/*
 * Draws the coloured notices of a booking: a banner with an icon beside its text, and a dashed box
 * that can hold a code. Both take their colours from STATUS_TONE_MAP, the banner through props
 * that fall back to the warning tone, the box by looking up the tone it is given. RefundNote and
 * ClaimState are ready-made uses of the two, and ClaimState picks its box from the booking's
 * flags.
 */
import TriangleAlert from "lucide-react-native/icons/triangle-alert";
import type { ReactNode } from "react";
import { StyleSheet, View } from "react-native";

import { AppText } from "@/components/text/AppText";
import type { BookingDetailRecord } from "@/model/bookingRecord";

import { toBool } from "../shared/bookingFields";
import { STATUS_TONE_MAP, type Tone } from "../shared/statusColors";
import { InfoIcon } from "./icons";

const { warning, info } = STATUS_TONE_MAP;

type BannerProps = { text: string; backgroundColor?: string; color?: string; icon?: ReactNode };

/**
 * The default icon takes `color`, while an icon passed in keeps its own. An empty backgroundColor
 * falls back to the warning tone as well, but `color` does so only when it is undefined.
 */
export function ToastBanner({ text, backgroundColor, color = warning.text, icon }: BannerProps) {
  return (
    <View accessible style={[styles.banner, { backgroundColor: backgroundColor || warning.bg }]}>
      {icon ?? <TriangleAlert size={16} color={color} />}
      <AppText role="alert" variant="captionMedium" color={color} style={styles.bannerText}>
        {text}
      </AppText>
    </View>
  );
}

export const RefundNote = () => (
  <ToastBanner
    text="Amount refunded in heliva wallet"
    icon={<InfoIcon />}
    backgroundColor={info.bg}
    color={info.text}
  />
);

type CodeBoxProps = { tone: Tone; text: string | undefined; code?: string; used?: boolean };

export function CodeBox({ tone, text, code, used = false }: CodeBoxProps) {
  const { bg, border, text: color } = STATUS_TONE_MAP[tone];

  return (
    <View style={[styles.box, { backgroundColor: bg, borderColor: border }]}>
      {text ? (
        <AppText color={color} align="center">
          {text}
        </AppText>
      ) : null}
      {code ? (
        <AppText variant="body2Bold" color={color} style={used && styles.struck}>
          {code}
        </AppText>
      ) : null}
    </View>
  );
}

/**
 * Claimed is tested before expired, so a booking with both flags shows its struck-out code and not
 * the expiry text. With neither flag nothing is drawn.
 */
export function ClaimState({ detail }: { detail: BookingDetailRecord }) {
  if (toBool(detail.is_claimed)) {
    return <CodeBox tone="success" text={detail.claimed_text} code={detail.discount_code} used />;
  }
  return toBool(detail.is_expired) && <CodeBox tone="neutral" text="Service unavailed, offer expired" />;
}

const styles = StyleSheet.create({
  banner: { flexDirection: "row", alignItems: "center", gap: 8, padding: 12, borderRadius: 8 },
  bannerText: { flex: 1, lineHeight: 16 },
  box: { alignItems: "center", gap: 6, padding: 12, borderRadius: 8, borderWidth: 1, borderStyle: "dashed" },
  struck: { textDecorationLine: "line-through" },
});
