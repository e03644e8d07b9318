import type { LucideIcon } from "lucide-react-native";
import BadgePercent from "lucide-react-native/icons/badge-percent";
import CircleCheck from "lucide-react-native/icons/circle-check";
import CircleX from "lucide-react-native/icons/circle-x";
import type { PropsWithChildren, ReactNode } from "react";
import { StyleSheet, View } from "react-native";

import { CustomFontTextView } from "@/components/text/CustomFontTextView";
import { ClassicColors } from "@/components/tokens/ClassicColors";
import { orderColors } from "@/components/tokens/orderColors";
import { type OrderRecord, voucherStateOf } from "@/model/order";
import { extract_valid_tillText } from "@/services/texts/styledText";

import { orderStyles } from "./orderStyles";

type Order = { order: OrderRecord };

const { white, link_color, app_orange, green_color } = ClassicColors;

/** Navy while the voucher can be used, and grey afterwards. */
export function VoucherStrip({ open, children }: PropsWithChildren<{ open: boolean }>) {
  return (
    <View style={[styles.strip, { backgroundColor: open ? link_color : orderColors.spentVoucher }]}>{children}</View>
  );
}

type LineProps = {
  text: ReactNode;
  icon?: LucideIcon;
  color?: string;
  /** Stands at the end, in bold. */
  highlight?: string;
  highlightColor?: string;
};

export function VoucherLine({
  text,
  icon: Icon = BadgePercent,
  color = white,
  highlight,
  highlightColor = app_orange,
}: LineProps) {
  return (
    <View style={orderStyles.row}>
      <Icon size={14} color={color} />
      <CustomFontTextView variant="caption" numberOfLines={2} style={[orderStyles.fill, { color }]}>
        {text}
      </CustomFontTextView>
      {Boolean(highlight) && (
        <CustomFontTextView variant="label" style={{ color: highlightColor }}>
          {highlight}
        </CustomFontTextView>
      )}
    </View>
  );
}

const ANSWERS = {
  used: { icon: CircleCheck, color: green_color },
  unused: { icon: CircleX, color: ClassicColors.dark_red },
};

/** What the patient has answered, once there is an answer. */
export function VoucherAnswer({ order, highlight }: Order & { highlight?: string }) {
  const state = voucherStateOf(order);
  if (!order.claim_text?.text || !state || state === "unanswered") return null;
  return (
    <VoucherLine
      {...ANSWERS[state]}
      text={order.claim_text.text}
      highlight={highlight}
      highlightColor={ClassicColors.orange_text}
    />
  );
}

/** Asks for the answer, until there is one. */
export function VoucherInvitation({ order, color = white }: Order & { color?: string }) {
  if (!order.claim_text || voucherStateOf(order) !== "unanswered") return null;
  return (
    <CustomFontTextView variant="label" style={[styles.invitation, { color }]}>
      {order.claim_text.text}
    </CustomFontTextView>
  );
}

export function Validity({ order: { valid_till } }: Order) {
  const parts = extract_valid_tillText(valid_till);
  if (!parts) return null;

  return (
    <CustomFontTextView variant="caption" style={styles.validity}>
      {`${parts.firstString} `}
      <CustomFontTextView variant="linkSmall">{parts.secondString}</CustomFontTextView>
    </CustomFontTextView>
  );
}

const styles = StyleSheet.create({
  strip: { gap: 10, padding: 12, borderRadius: 8 },
  invitation: { textAlign: "center", textDecorationLine: "underline" },
  validity: { color: link_color },
});
