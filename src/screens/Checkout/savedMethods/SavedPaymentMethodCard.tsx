import { StyleSheet, View } from "react-native";

import { IC_CHECKED_ORANGE } from "@/assets/imageAssets";
import { CustomFontTextView } from "@/components/text/CustomFontTextView";
import { ClassicColors } from "@/components/tokens/ClassicColors";
import { Picture, type PictureSource } from "@foundation/pictures/Picture";
import { Skeleton } from "@foundation/pulse/Skeleton";

import { classic } from "../ClassicCard";

type Props = {
  logo: PictureSource;
  methodName: string;
  maskedNumber: string;
  originalPrice?: string;
  discountedPrice: string;
};

export function SavedPaymentMethodCard({ logo, methodName, maskedNumber, originalPrice, discountedPrice }: Props) {
  return (
    <View style={[optionFrame.box, optionFrame.chosen]}>
      <Picture source={IC_CHECKED_ORANGE} size={20} />
      <Picture source={logo} size={28} />
      <View style={classic.fill}>
        <CustomFontTextView variant="strong">{methodName}</CustomFontTextView>
        <CustomFontTextView numberOfLines={1} variant="note">
          {maskedNumber}
        </CustomFontTextView>
      </View>
      <View style={optionFrame.prices}>
        {originalPrice ? <CustomFontTextView variant="struck">{originalPrice}</CustomFontTextView> : null}
        <CustomFontTextView variant="strong">{discountedPrice}</CustomFontTextView>
      </View>
    </View>
  );
}

const block = (width: number, height = 12) => <View style={[styles.block, { width, height }]} />;

export function PaymentMethodCardSkeleton() {
  return (
    <Skeleton style={[optionFrame.box, optionFrame.chosen]}>
      {block(32, 28)}
      <View style={[classic.fill, styles.lines]}>
        {block(90)}
        {block(130)}
      </View>
      <View style={[optionFrame.prices, styles.lines]}>
        {block(44)}
        {block(60)}
      </View>
    </Skeleton>
  );
}

export const optionFrame = StyleSheet.create({
  box: {
    flexDirection: "row",
    alignItems: "center",
    gap: 10,
    minHeight: 60,
    paddingHorizontal: 12,
    paddingVertical: 8,
    borderWidth: 1,
    borderRadius: 8,
    borderColor: ClassicColors.input_border_color,
  },
  chosen: { borderColor: ClassicColors.app_orange, backgroundColor: ClassicColors.transparent_orange },
  prices: { alignItems: "flex-end" },
});

const styles = StyleSheet.create({
  block: { borderRadius: 4, backgroundColor: ClassicColors.slots_border },
  lines: { gap: 8 },
});
