/*
 * Shows a receipt in a frame, with buttons to share and to download it. The page, the sharing and
 * the download all work from the one URL in the route's params. Without a URL the frame holds a
 * short text instead, and both buttons are disabled.
 */
import Download from "lucide-react-native/icons/download";
import Share2 from "lucide-react-native/icons/share-2";
import { StyleSheet, View } from "react-native";

import { Button } from "@/components/buttons/Button";
import { FooterBar } from "@/components/layout/FooterBar";
import { outlined } from "@/components/layout/OutlinedCard";
import { Screen } from "@/components/layout/Screen";
import { TitleBar } from "@/components/layout/TitleBar";
import { AppText } from "@/components/text/AppText";
import { GoBack } from "@/navigation/NavigationHelpers";
import type { ScreenProps } from "@/navigation/routeParams";
import { FilePage } from "@/widgets/files/FilePage";
import { downloadReceipt, resolveReceiptMeta, shareReceipt } from "@/widgets/receipts/receipts";
import { useAction } from "@foundation/loading/useAction";

import { labStyles } from "../parts/labStyles";

export function ReceiptDetails({ navigation, route: { params } }: ScreenProps<"ReceiptDetails">) {
  // A missing URL is settled here once, so the code below needs a single check for it.
  const url = params.receiptUrl ?? "";
  // Both tell the user of their own failures.
  const share = useAction(() => shareReceipt(url));
  // Share and download are separate actions, each with its own busy flag. A running download
  // therefore disables and relabels its own button only, and sharing stays possible meanwhile.
  const download = useAction(() => downloadReceipt(url));

  // FilePage is keyed by the URL, so another receipt mounts a new page and takes over nothing from
  // the last one. The kind of file is worked out from the URL by resolveReceiptMeta, not passed in
  // by the caller.
  return (
    <Screen
      header={<TitleBar title="Receipt details" backLabel="Go back" onBack={() => GoBack({ navigation })} />}
      footer={
        <FooterBar>
          <View style={outlined.row}>
            <Button
              look="secondary"
              size="large"
              icon={Share2}
              loading={share.busy}
              disabled={!url || share.busy}
              onPress={share.run}
              style={labStyles.fill}
            >
              {share.busy ? "Sharing…" : "Share"}
            </Button>
            <Button
              look="primary"
              size="large"
              icon={Download}
              loading={download.busy}
              disabled={!url || download.busy}
              onPress={download.run}
              style={labStyles.fill}
            >
              {download.busy ? "Downloading…" : "Download"}
            </Button>
          </View>
        </FooterBar>
      }
    >
      <View style={[outlined.box, styles.frame]}>
        {url ? (
          <FilePage
            key={url}
            label="Receipt"
            file={{ url, kind: resolveReceiptMeta(url), prefix: "receipt" }}
            failure="Could not load the receipt. It may not be available yet."
          />
        ) : (
          <AppText align="center">No receipt available.</AppText>
        )}
      </View>
    </Screen>
  );
}

/**
 * The frame takes the height left by the header and the footer. Its padding of 0 overrides the box
 * style before it in the array, so the page reaches the border, and the hidden overflow clips it
 * there.
 */
const styles = StyleSheet.create({
  frame: { flex: 1, justifyContent: "center", overflow: "hidden", margin: 16, padding: 0 },
});
