/*
 * Supplies the blue panels that fill the lower part of a lab visit's card: a voucher with its
 * code, a question whether it was used, and a summary of the tests. The voucher and the question
 * share one private panel, so both ask in the same form. Nothing here claims or navigates by
 * itself; the callbacks from the card do that. The one piece of state is whether the voucher has
 * given way to its question.
 */
import BadgePercent from "lucide-react-native/icons/badge-percent";
import ShoppingCart from "lucide-react-native/icons/shopping-cart";
import { useState } from "react";
import { StyleSheet, View } from "react-native";

import { CustomFontTextView } from "@/components/text/CustomFontTextView";
import { classicTypography } from "@/components/tokens/classicTypography";
import { colorScheme } from "@/components/tokens/colorScheme";
import type { UpcomingLabItem } from "@/model/homeCards";
import { extractStyledText } from "@/services/texts/styledText";
import { ClaimQuestion } from "@/widgets/labVoucher/ClaimQuestion";
import { VoucherTicket } from "@/widgets/labVoucher/VoucherTicket";
import { Touchable } from "@foundation/press/Touchable";

import { cardText } from "../cardText";
import { bannerStyles } from "./bannerStyles";

/**
 * Taken out once because the icons, the inline colours and the styles below all use them.
 */
const { AppBlue, AppOrange, AppWhite } = colorScheme;

/**
 * The common part of the panels' props; each panel adds the callbacks that it needs.
 */
type Visit = { item: UpcomingLabItem };

/** The code to show at the lab. A press on it asks whether it has been used. */
export function InsuredLabDiscountCodeView({ item, onClaim }: Visit & { onClaim: () => void }) {
  // Lives as long as this view is mounted. "No" sets it back and the ticket returns, whereas "Yes"
  // just calls onClaim and leaves the question up until the parent renders something else.
  const [asking, setAsking] = useState(false);
  if (asking) return <QuestionPanel item={item} onYes={onClaim} onNo={() => setAsking(false)} />;

  return (
    <View style={styles.panel}>
      <View style={bannerStyles.row}>
        <BadgePercent size={14} color={AppOrange} />
        <CustomFontTextView numberOfLines={1} style={[styles.text, cardText.fill]}>
          {item.discount_code_text?.text}
        </CustomFontTextView>
        <CustomFontTextView style={styles.highlight}>{item.discount_text}</CustomFontTextView>
      </View>
      <Touchable onPress={() => setAsking(true)} style={styles.voucher}>
        <VoucherTicket code={item.discount_code} />
        {item.claim_text && (
          <CustomFontTextView numberOfLines={1} style={[styles.text, styles.underlined, cardText.centred]}>
            {item.claim_text.text}
          </CustomFontTextView>
        )}
      </Touchable>
    </View>
  );
}

/** Without a code there is nothing to turn back to, so "No" leads to the visit. */
export const QuestionViewNoDiscountCode = ({
  item,
  onClaim,
  onOpen,
}: Visit & Record<"onClaim" | "onOpen", () => void>) => <QuestionPanel item={item} onYes={onClaim} onNo={onOpen} />;

/**
 * The meaning of "No" is left to the caller: with a code it goes back to the ticket, without one
 * it opens the visit. The question's text may be undefined and is passed on as it is.
 */
function QuestionPanel({ item, onYes, onNo }: Visit & { onYes: () => void; onNo: () => void }) {
  return (
    <View style={styles.panel}>
      <ClaimQuestion text={item.claim_text?.text} onYes={onYes} onNo={onNo} />
    </View>
  );
}

/**
 * A cashless visit shows the word "Cashless" in orange in place of the price, which is otherwise
 * white. The pill with the test count has its own press handler, given the same onOpen as the card
 * uses.
 */
export function TestsPanel({ item, onOpen }: Visit & { onOpen: () => void }) {
  // The two parts are drawn as nested texts so that they share one line and are cut off together.
  // The gap between them comes from the two spaces after the first part, which is why the second
  // is trimmed. The row is left out when there is no text.
  const { firstString, secondString } = extractStyledText(item.discount_code_text);

  return (
    <View style={styles.panel}>
      <View style={[bannerStyles.row, styles.spread]}>
        <Touchable onPress={onOpen} style={[bannerStyles.row, styles.pill]}>
          <ShoppingCart size={14} color={AppBlue} />
          <CustomFontTextView variant="label">{item.tests_count}</CustomFontTextView>
        </Touchable>
        <CustomFontTextView variant="strong" style={{ color: item.cashless ? AppOrange : AppWhite }}>
          {item.cashless ? "Cashless" : item.tests_price?.formatted}
        </CustomFontTextView>
      </View>
      {Boolean(item.discount_code_text?.text) && (
        <View style={bannerStyles.row}>
          <BadgePercent size={14} color={AppOrange} />
          <CustomFontTextView numberOfLines={1} style={styles.text}>
            {`${firstString}  `}
            <CustomFontTextView style={[styles.text, styles.underlined]}>{secondString.trim()}</CustomFontTextView>
          </CustomFontTextView>
        </View>
      )}
    </View>
  );
}

/**
 * flexGrow lets a panel take the height that the card's header leaves, and space-evenly spreads
 * its rows over it. The pill's radius of 15 is half its minimum height of 30, which rounds its
 * ends fully.
 */
const styles = StyleSheet.create({
  panel: {
    flexGrow: 1,
    justifyContent: "space-evenly",
    gap: 4,
    paddingHorizontal: 12,
    paddingVertical: 6,
    borderRadius: 12,
    backgroundColor: AppBlue,
  },
  spread: { justifyContent: "space-between" },
  text: { ...classicTypography.caption, flexShrink: 1, color: AppWhite },
  underlined: { textDecorationLine: "underline" },
  highlight: { ...classicTypography.label, color: AppOrange },
  voucher: { gap: 8 },
  pill: { minHeight: 30, paddingHorizontal: 12, borderRadius: 15, backgroundColor: AppWhite },
});
