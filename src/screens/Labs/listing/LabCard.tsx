/*
 * Draws one lab as a pressable card with its logo, name, home sampling note, discount and payment
 * tag. The parts that depend on the record drop out when their data is missing, and a press hands
 * the whole record back to the caller. The payment tag sits over the top right corner, outside the
 * row's layout.
 */
import { StyleSheet, View } from "react-native";

import { outlined } from "@/components/layout/OutlinedCard";
import { AppText } from "@/components/text/AppText";
import { Colors } from "@/components/tokens/Colors";
import type { LabRecord } from "@/model/lab";
import { Touchable } from "@foundation/press/Touchable";
import { isTextEnlarged } from "@foundation/text/enlarged";

import { LabLogo } from "../parts/LabLogo";
import { RADIUS, labStyles } from "../parts/labStyles";
import { Tag } from "../parts/Tag";

export function LabCard({ item, onPress }: { item: LabRecord; onPress: (lab: LabRecord) => void }) {
  // A discount made up of spaces trims to an empty string and so shows no tag.
  const discount = item.new_discount_str?.trim();
  // The empty object lets a lab without a payment tag be read in the same way, with all three
  // values undefined.
  const { label, text_color, background_color } = item.payment_tag ?? {};

  return (
    <Touchable
      pressedOpacity={0.9}
      onPress={() => onPress(item)}
      style={[
        outlined.box,
        outlined.row,
        labStyles.spaced,
        styles.card,
        Boolean(label) && isTextEnlarged() && styles.underTag,
      ]}
    >
      <LabLogo uri={item.profile_image} size={48} radius={RADIUS.card} />
      <View style={labStyles.texts}>
        <AppText variant="body2Bold" numberOfLines={2}>
          {item.name}
        </AppText>
        <View style={labStyles.wrapping}>
          {item.home_sample_collection === 1 && (
            <AppText variant="captionRegular" color={Colors.content.gray.secondary} numberOfLines={1}>
              Home sample collection available
            </AppText>
          )}
          {discount ? <Tag tone="accent">{discount}</Tag> : null}
        </View>
      </View>
      {label && text_color && background_color ? (
        <AppText
          variant="caption2Medium"
          color={text_color}
          numberOfLines={1}
          style={[styles.corner, { backgroundColor: background_color }]}
        >
          {label}
        </AppText>
      ) : null}
    </Touchable>
  );
}

/**
 * Hidden overflow clips the payment tag to the card's outline. As the tag takes up no room,
 * enlarged text could run beneath it, so underTag raises the top padding from 18 to 30 and leaves
 * the bottom at 18.
 */
const styles = StyleSheet.create({
  card: { overflow: "hidden", paddingVertical: 18 },
  underTag: { paddingTop: 30 },
  corner: {
    position: "absolute",
    top: 0,
    right: 0,
    paddingHorizontal: 10,
    paddingVertical: 2,
    borderBottomLeftRadius: 8,
  },
});
