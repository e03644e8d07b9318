/*
 * Shows one lab order from top to bottom: a heading with the receipt, the voucher, the validity,
 * the tests with their prices, and the attached records. The order is loaded once at the top and
 * handed down to the sections as a prop. Answering the voucher question reloads it there, so the
 * sections are given the new state together. The price rows share one helper that decides whether
 * a list price appears struck through.
 */
import { useNavigation } from "@react-navigation/native";
import ReceiptText from "lucide-react-native/icons/receipt-text";
import { StyleSheet, View } from "react-native";

import { LoadFailure } from "@/components/feedback/LoadFailure";
import { Divider } from "@/components/layout/Divider";
import { PharmacyHeader } from "@/components/layout/PharmacyHeader";
import { Screen } from "@/components/layout/Screen";
import { CustomFontTextView } from "@/components/text/CustomFontTextView";
import { ClassicColors } from "@/components/tokens/ClassicColors";
import { isPositive, readAmount } from "@/model/amount";
import { isSet } from "@/model/flags";
import { type OrderItem, type OrderRecord, isUnpaid } from "@/model/order";
import { navigateToSpecificTab } from "@/navigation/NavigationHelpers";
import type { ScreenProps } from "@/navigation/routeParams";
import { UNKNOWN, formatPrice } from "@/services/texts/price";
import { truncateText } from "@/services/texts/text";
import { AttachmentTiles, isPdfAttachment } from "@/widgets/orders/attachments";
import { LabOrderHeading } from "@/widgets/orders/LabOrderHeading";
import { AmountRow } from "@/widgets/orders/orderRows";
import { OrderListingSkeletorn } from "@/widgets/orders/orderSkeletons";
import { orderStyles } from "@/widgets/orders/orderStyles";
import { useOrderDetails } from "@/widgets/orders/useOrderDetails";
import { Validity } from "@/widgets/orders/voucherParts";
import { useBackKey } from "@foundation/screen/useBackKey";
import { isTextEnlarged } from "@foundation/text/enlarged";

import { OrderVoucher } from "./OrderVoucher";

/**
 * Title for the receipt as well as for the attached records.
 */
const VIEWER_TITLE = "Lab report";
const LONGEST_TEST_NAME = 18;

export function LabOrderDetails(screen: ScreenProps<"labOrderDetails">) {
  const { order_id, booking_Id } = screen.route.params;
  const order = useOrderDetails(order_id);
  // The back key leads to the Appointments tab instead of one screen back.
  useBackKey(() => navigateToSpecificTab(screen, "Appointments"));

  // The sections need loading to be false as well as data to be present. A reload that raises
  // loading therefore unmounts them, and OrderVoucher starts again with fresh local state.
  return (
    <Screen scroll header={<PharmacyHeader title="Order Details" />} contentStyle={orderStyles.page}>
      {order.loading && <OrderListingSkeletorn />}
      {!order.loading && !order.data && <LoadFailure error={order.error} onRetry={order.reload} />}
      {!order.loading && order.data && (
        <>
          <Summary order={order.data} />
          <OrderVoucher order={order.data} bookingId={booking_Id} onAnswered={order.reload} />
          <Validity order={order.data} />
          <Tests order={order.data} />
          <Records order={order.data} />
        </>
      )}
    </Screen>
  );
}

function Summary({ order }: { order: OrderRecord }) {
  const navigation = useNavigation();
  const viewReceipt = () =>
    navigation.navigate("PdfViewer", { pdfSource: order.receipt_link, title: VIEWER_TITLE, type: "lab" });

  // An unpaid order gets no action, so the heading offers no receipt for it.
  return (
    <LabOrderHeading
      order={order}
      dateFormat="DD MMM YYYY"
      action={isUnpaid(order) ? undefined : { text: "View Receipt", icon: ReceiptText, onPress: viewReceipt }}
    />
  );
}

/** The list price is struck through where less is charged. */
function prices(listed: OrderItem["product_price"], charged: OrderItem["product_price"]) {
  // A missing charged price falls back on the listed one, while a charged price of 0 is kept,
  // because ?? replaces just null and undefined.
  const amount = formatPrice(charged ?? listed);
  const before = formatPrice(listed);
  // Listed 500 and charged 400 gives 400 with 500 struck through. The formatted texts are
  // compared, so two values that print alike count as one price, and an unknown list price is not
  // struck.
  return { amount, struck: before === amount || before === UNKNOWN ? undefined : before };
}

function TestItem({ test }: { test: OrderItem }) {
  // Enlarged, a name takes several lines anyway.
  const longest = isTextEnlarged() ? Infinity : LONGEST_TEST_NAME;
  // A limit of Infinity leaves the name whole, and a missing name becomes an empty label.
  const name = truncateText(test.product_name ?? "", longest);
  return <AmountRow label={name} {...prices(test.product_price, test.product_discounted_price)} />;
}

/** The plan pays what was not paid online, and nothing before that. */
const paidByPlan = (order: OrderRecord) =>
  isUnpaid(order) ? 0 : (readAmount(order.order_total_price) ?? 0) - (readAmount(order.paid_amount) ?? 0);

/**
 * Lists the tests and their total, then says who pays. With a total of 1,500 of which 500 was paid
 * online, a cashless order reports 1,000 as deducted. While the order is unpaid the plan's share
 * is 0, so the cashless note appears without the deduction sentence.
 */
function Tests({ order }: { order: OrderRecord }) {
  const tests = order.items ?? [];
  const cashless = isSet(order.cashless);

  // The total needs at least one test, but the cashless note does not, so an order without items
  // can still show it. The request to pay at the lab requires an order that is not cashless, so
  // the two notes exclude each other.
  return (
    <>
      <CustomFontTextView role="heading" variant="title" style={styles.heading}>
        Order Details
      </CustomFontTextView>
      {tests.map((test, index) => (
        <TestItem key={index} test={test} />
      ))}
      {tests.length > 0 && (
        <>
          <Divider />
          <AmountRow strong label="Total Price" {...prices(order.order_price, order.order_total_price)} />
        </>
      )}
      {cashless && (
        <View style={styles.note}>
          <CustomFontTextView variant="strongSmall">Cashless Booking - Covered by your Health Plan</CustomFontTextView>
          {isPositive(paidByPlan(order)) && (
            <CustomFontTextView variant="bodySmall">
              <CustomFontTextView variant="strongSmall">{formatPrice(paidByPlan(order))}</CustomFontTextView> have been
              deducted from your OPD Balance.
            </CustomFontTextView>
          )}
        </View>
      )}
      {tests.length > 0 && !cashless && isUnpaid(order) && (
        <CustomFontTextView variant="strongSmall" style={styles.note}>
          Kindly pay this amount at lab
        </CustomFontTextView>
      )}
    </>
  );
}

/**
 * Opens an attachment in the viewer that suits it: a PDF goes to the PDF viewer by itself, while a
 * picture opens the image screen with the order's pictures.
 */
function Records({ order }: { order: OrderRecord }) {
  const navigation = useNavigation();
  const records = order.attachments ?? [];

  function open(index: number) {
    // The index from AttachmentTiles is used as a position in order.attachments, so the tiles must
    // keep the order of that array.
    const record = records[index];
    const common = { title: VIEWER_TITLE, recordDate: Date.now() };
    if (record && isPdfAttachment(record))
      return navigation.navigate("PdfViewer", { ...common, pdfSource: record.url });
    // PDFs are left out, as the image screen is given entries of type IMAGE: one PDF and two
    // pictures give an array of two.
    const pictures = records.filter((other) => !isPdfAttachment(other));
    const imagesArray = pictures.map((picture) => ({ file_type: "IMAGE", attachment_name: picture.url ?? "" }));
    return navigation.navigate("FullImageScreen", { ...common, imagesArray });
  }

  return <AttachmentTiles order={order} onPress={open} />;
}

const styles = StyleSheet.create({
  heading: { marginTop: 8 },
  note: { gap: 2, padding: 12, borderRadius: 8, backgroundColor: ClassicColors.transparent_orange },
});
