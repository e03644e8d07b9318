/*
 * Draws the two kinds of rows in the test listing, one for a single test and one for a bundle.
 * Both get the item, whether it is selected and what to do on a press, and keep no selection of
 * their own. The price texts come from the cart's helpers, so a row and the cart word them alike.
 */
import { useNavigation } from "@react-navigation/native";
import { StyleSheet, View } from "react-native";

import { IC_CHECKBOX_CHECKED, IC_CHECKBOX_UNCHECKED } from "@/assets/imageAssets";
import { outlined } from "@/components/layout/OutlinedCard";
import { AppText } from "@/components/text/AppText";
import { Colors } from "@/components/tokens/Colors";
import { type LabCartItem, itemNameOf } from "@/model/lab";
import { resolveTestPrice } from "@/model/labPrices";
import { Picture } from "@foundation/pictures/Picture";
import { PressableCard } from "@foundation/press/PressableCard";
import { Touchable } from "@foundation/press/Touchable";
import { besideText } from "@foundation/text/enlarged";

import { bundleTexts, getPricingBasedOnPaymentMethod } from "../cart/priceTexts";
import { labStyles } from "../parts/labStyles";
import { PriceTag } from "../parts/PriceTag";

type Props = { item: LabCartItem; isSelected: boolean; onPress: () => void };

const GREY = Colors.content.gray.secondary;

/**
 * Only a picture of the state. The press and the spoken state belong to the card around it.
 */
const Checkbox = ({ checked }: { checked: boolean }) => (
  <Picture source={checked ? IC_CHECKBOX_CHECKED : IC_CHECKBOX_UNCHECKED} size={20} />
);

/**
 * Shared by both cards. For an unselected card the last entry is false, which React Native skips
 * in a style array.
 */
const cardStyle = (isSelected: boolean) => [
  outlined.box,
  outlined.row,
  labStyles.spaced,
  isSelected && labStyles.chosen,
];

/**
 * The whole row acts as one checkbox. A test whose price cannot be resolved shows its name without
 * a price tag.
 */
export function TestItem({ item, isSelected, onPress }: Props) {
  const room = besideText();

  return (
    <Touchable role="checkbox" checked={isSelected} onPress={onPress} style={[cardStyle(isSelected), room.row]}>
      <Checkbox checked={isSelected} />
      <AppText variant="body3Medium" numberOfLines={2} style={[labStyles.fill, room.text]}>
        {item.test_name}
      </AppText>
      {resolveTestPrice(item) && <PriceTag {...getPricingBasedOnPaymentMethod(item)} />}
    </Touchable>
  );
}

/** The name opens the bundle; the rest of the card selects it. */
export function BundleItem({ item, isSelected, onPress }: Props) {
  // Taken from the hook, since the props bring only the press that selects, not a way to open the
  // details.
  const navigation = useNavigation();
  const name = itemNameOf(item);
  const count = Number(item.test_bundle_items_count ?? 0);

  // The label names what a press will do, not the present state: a selected bundle reads
  // "Deselect" and its name.
  return (
    <PressableCard
      label={`${isSelected ? "Deselect" : "Select"} ${name}`}
      onPress={onPress}
      style={cardStyle(isSelected)}
    >
      <View style={labStyles.texts}>
        <Touchable
          exactTouchArea
          onPress={() => navigation.navigate("LabbundleDetails", { bundleID: item.id ?? "" })}
          style={styles.link}
        >
          <AppText variant="body3Bold" color={Colors.content.primary.default} style={styles.name}>
            {name}
          </AppText>
        </Touchable>
        <AppText color={GREY}>{`${count === 1 ? "Test Included:" : "Tests Included:"} ${count} tests`}</AppText>
        <View style={labStyles.inline}>
          <AppText color={GREY}>Fee:</AppText>
          <PriceTag {...bundleTexts(item)} />
        </View>
      </View>
      <Checkbox checked={isSelected} />
    </PressableCard>
  );
}

/**
 * With flex-start the link is only as wide as the name, so a press on the blank space beside it
 * still selects the card. The minimum height keeps a short name easy to hit.
 */
const styles = StyleSheet.create({
  link: { alignSelf: "flex-start", minHeight: 24 },
  name: { textDecorationLine: "underline" },
});
