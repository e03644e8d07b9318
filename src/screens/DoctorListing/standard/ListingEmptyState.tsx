/*
 * Renders a centred column with a round picture, a title, a description and a button that opens
 * the SetLocation screen. The texts and the picture come from the caller, while the button's label
 * and destination are fixed here. Navigation comes from the hook, so the component has to be
 * rendered inside a navigator.
 */
import { useNavigation } from "@react-navigation/native";
import type { ReactNode } from "react";
import { type StyleProp, StyleSheet, View, type ViewStyle } from "react-native";

import { AnimatedPressable } from "@/components/animations/AnimatedPressable";
import { AppText } from "@/components/text/AppText";
import { Colors } from "@/components/tokens/Colors";
import { Picture, type PictureSource } from "@foundation/pictures/Picture";

type Props = {
  title: string;
  description: string;
  imageSource?: PictureSource;
  /** Drawn in place of the image. */
  icon?: ReactNode;
  /**
   * Applied after the column style, so a caller can override its padding, gap or alignment.
   */
  containerStyle?: StyleProp<ViewStyle>;
};

/**
 * The circle takes the first of icon, image and grey dot that is there. An icon of null or
 * undefined falls through to the image.
 */
export function ListingEmptyState({ title, description, imageSource, icon, containerStyle }: Props) {
  const navigation = useNavigation();

  return (
    <View style={[styles.column, containerStyle]}>
      <View style={styles.circle}>
        {icon ?? (imageSource ? <Picture source={imageSource} size={60} /> : <View style={styles.dot} />)}
      </View>
      <View style={styles.texts}>
        <AppText variant="body1Medium" align="center" numberOfLines={1}>
          {title}
        </AppText>
        <AppText align="center">{description}</AppText>
      </View>
      <AnimatedPressable label="Change City" variation="default" onPress={() => navigation.navigate("SetLocation")} />
    </View>
  );
}

const styles = StyleSheet.create({
  column: { alignItems: "center", gap: 12, padding: 24 },
  circle: {
    alignItems: "center",
    justifyContent: "center",
    width: 64,
    height: 64,
    overflow: "hidden",
    borderWidth: 2,
    borderRadius: 32,
    borderColor: Colors.background.additional.white,
    backgroundColor: Colors.background.primary.quaternary,
  },
  dot: { width: 24, height: 24, borderRadius: 12, backgroundColor: Colors.content.gray.disable },
  texts: { gap: 8 },
});
