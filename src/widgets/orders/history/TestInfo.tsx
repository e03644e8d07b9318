/*
 * Renders the strip of an order that holds its test count, price and voucher. `TestInfo` derives
 * `open` from the voucher's state and hands it down, so that the strip and its parts agree on
 * their colours. An order with a discount code gets the ticket layout, whose pill finds its own
 * destination; one without a code gets the price layout, whose pill calls `onOpen`. The voucher's
 * answer follows in both cases.
 */
import { useNavigation } from "@react-navigation/native";
import ShoppingCart from "lucide-react-native/icons/shopping-cart";
import { StyleSheet, View } from "react-native";

import { CustomFontTextView } from "@/components/text/CustomFontTextView";
import { ClassicColors } from "@/components/tokens/ClassicColors";
import { orderColors } from "@/components/tokens/orderColors";
import { isSet } from "@/model/flags";
import { type OrderRecord, voucherStateOf } from "@/model/order";
import { NavigateTo } from "@/navigation/NavigationHelpers";
import { pkrCommaSeparatedCurrency } from "@/services/texts/price";
import { extractStyledText } from "@/services/texts/styledText";
import { Touchable } from "@foundation/press/Touchable";
import { besideText } from "@foundation/text/enlarged";

import { VoucherTicket } from "../../labVoucher/VoucherTicket";
import { orderStyles } from "../orderStyles";
import { VoucherAnswer, VoucherInvitation, VoucherLine, VoucherStrip } from "../voucherParts";

/**
 * `onOpen` takes effect only for an order without a discount code.
 */
type Props = { order: OrderRecord; onOpen: () => void };

/** How many tests an order holds, what they cost, and its voucher. */
export function TestInfo({ order, onOpen }: Props) {
  const state = voucherStateOf(order);
  // This is an exclusion: a further state from `voucherStateOf` would count as open until it is
  // named here.
  const open = state !== "used" && state !== "unused";
  // Without a count nothing is drawn, not even the voucher.
  if (!order.tests_count) return null;

  return (
    <VoucherStrip open={open}>
      {order.discount_code ? (
        <RenderTestInfoWithDiscountCode order={order} open={open} />
      ) : (
        <WithoutCode order={order} open={open} onOpen={onOpen} />
      )}
      <VoucherAnswer order={order} />
    </VoucherStrip>
  );
}

function WithoutCode({ order, open, onOpen }: Props & { open: boolean }) {
  // The split runs even when there is no text. Its parts are read only further down, where
  // `discount_code_text` is known to be filled.
  const { firstString, secondString, thirdString } = extractStyledText(order.discount_code_text);
  // `??` falls back on null and undefined alone, so a discounted price of 0 is kept: 0 beside an
  // order price of 1500 is shown as 0.
  const price = pkrCommaSeparatedCurrency(order.order_discounted_price ?? order.order_price);

  return (
    <>
      <View style={orderStyles.spread}>
        <TestsPill text={order.tests_count} open={open} onPress={onOpen} />
        <CustomFontTextView variant="strong" style={open && styles.price}>
          {isSet(order.cashless) ? "Cashless" : price}
        </CustomFontTextView>
      </View>
      {open && order.discount_code_text && (
        <VoucherLine
          text={
            <>
              {`${firstString} `}
              <CustomFontTextView
                variant="caption"
                style={styles.underlined}
              >{`${secondString} ${thirdString}`}</CustomFontTextView>
            </>
          }
        />
      )}
    </>
  );
}

function RenderTestInfoWithDiscountCode({ order, open }: { order: OrderRecord; open: boolean }) {
  const navigation = useNavigation();
  // Here `discount_pc` decides. With prices of 1500 and 1200, a value of 0 gives 1500, and 20
  // gives 1200, as does a missing value. There is no fallback, so if the chosen price is undefined
  // the line goes without its highlight.
  const price = order.discount_pc === 0 ? order.order_price : order.order_discounted_price;
  const ink = open ? ClassicColors.white : ClassicColors.black;
  const room = besideText();

  // The tests of an appointment are reached through the appointment, by `reference_id`. An order
  // with any other reference opens its own lab details.
  function openTests() {
    if (order.reference_type === "APPOINTMENT")
      NavigateTo({ navigation }, "AppointmentDetail", { appointmentId: order.reference_id ?? "" });
    else navigation.navigate("labOrderDetails", { order_id: order.id, booking_Id: order.booking_id });
  }

  return (
    <>
      <VoucherLine
        text={extractStyledText(order.discount_code_text).firstString.trim()}
        highlight={price === undefined ? undefined : pkrCommaSeparatedCurrency(price)}
        color={ink}
        highlightColor={ink}
      />
      <View style={[orderStyles.row, room.row]}>
        <TestsPill text={order.tests_count} open onPress={openTests} />
        <VoucherTicket code={order.discount_code} style={[orderStyles.fill, room.text]} />
      </View>
      <VoucherInvitation order={order} />
    </>
  );
}

/**
 * Both layouts share this pill. The ticket layout passes `open` as true whatever the voucher's
 * state, so the `spentPill` colour can appear only without a code.
 */
function TestsPill({ text, open, onPress }: { text: string | undefined; open: boolean; onPress: () => void }) {
  const backgroundColor = open ? ClassicColors.LIGHT_PURPLE_COLOR : orderColors.spentPill;

  return (
    <Touchable onPress={onPress} style={[orderStyles.row, styles.pill, { backgroundColor }]}>
      <ShoppingCart size={14} color={ClassicColors.link_color} />
      <CustomFontTextView variant="label">{text}</CustomFontTextView>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  pill: { minHeight: 36, paddingHorizontal: 12, borderRadius: 15 },
  price: { color: ClassicColors.app_orange },
  underlined: { color: ClassicColors.white, textDecorationLine: "underline" },
});
