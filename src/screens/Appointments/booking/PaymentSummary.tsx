/*
 * Lists what was charged for a booking, line by line, above the net amount. If the booking has a
 * receipt link, the heading also carries buttons that download or share that receipt. Prices are
 * printed as they arrive, with no sums done here.
 */
import { StyleSheet, View } from "react-native";

import { HVBaseComponent } from "@/components/HVBaseComponent";
import { Divider } from "@/components/layout/Divider";
import { AppText } from "@/components/text/AppText";
import { Colors } from "@/components/tokens/Colors";
import { type BookingDetailRecord, itemName } from "@/model/bookingRecord";
import { downloadReceipt, shareReceipt } from "@/widgets/receipts/receipts";
import { useAction } from "@foundation/loading/useAction";
import { Touchable } from "@foundation/press/Touchable";

import { CardRow } from "../shared/cardParts";
import { DownloadIcon, ShareIcon } from "./icons";

/**
 * Missing items simply give no rows. Rows are keyed by position, so two items with the same name
 * do not clash.
 */
export function PaymentSummary({ detail }: { detail: BookingDetailRecord }) {
  return (
    <>
      <Divider />
      <CardRow end={detail.receipt_url ? <ReceiptButtons url={detail.receipt_url} /> : null}>
        <AppText role="heading" variant="body3Bold">
          Payment Summary
        </AppText>
      </CardRow>
      {detail.items?.map((item, index) => (
        <CardRow key={index} end={<AppText>{item.discounted_price}</AppText>}>
          <AppText color={Colors.content.gray.secondary}>{itemName(item)}</AppText>
        </CardRow>
      ))}
      <Divider />
      <CardRow end={<AppText variant="body3Bold">{detail.paid_amount}</AppText>}>
        <AppText variant="body3Bold">Net Amount</AppText>
      </CardRow>
    </>
  );
}

function ReceiptButtons({ url }: { url: string }) {
  // The busy flag disables the button and greys its icon while a download runs, so a second tap
  // cannot start another. A failed download shows a toast.
  const download = useAction(downloadReceipt, {
    onError: () => HVBaseComponent.renderErrorToast("Could not download receipt"),
  });
  // Tracked apart from the download, so sharing stays available while a file is being fetched.
  const share = useAction(shareReceipt);

  return (
    <View style={styles.buttons}>
      <Touchable
        label="Download receipt"
        disabled={download.busy}
        onPress={() => download.run(url)}
        style={styles.square}
      >
        <DownloadIcon color={download.busy ? Colors.content.gray.disable : undefined} />
      </Touchable>
      <Touchable label="Share receipt" onPress={() => share.run(url)} style={styles.square}>
        <ShareIcon />
      </Touchable>
    </View>
  );
}

const styles = StyleSheet.create({
  buttons: { flexDirection: "row", gap: 12 },
  square: {
    width: 32,
    height: 32,
    alignItems: "center",
    justifyContent: "center",
    borderRadius: 6,
    borderWidth: 1,
    borderColor: Colors.stroke.gray.default,
  },
});
