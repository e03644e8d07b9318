/*
 * Gives a screen header its title and, when the city can be changed, a button that carries the
 * city's name. CityButton is exported as well, so it can stand outside this header with a style of
 * its own.
 */
import MapPin from "lucide-react-native/icons/map-pin";
import { StyleSheet, type StyleProp, type ViewStyle } from "react-native";

import { PharmacyHeader } from "@/components/layout/PharmacyHeader";
import { CustomFontTextView } from "@/components/text/CustomFontTextView";
import { ClassicColors } from "@/components/tokens/ClassicColors";
import { overlays } from "@/components/tokens/overlays";
import { Touchable } from "@foundation/press/Touchable";

type Props = {
  text: string;
  /** The city, which `onlocationPress` changes. */ rightText?: string;
  /**
   * Decides whether the button exists: without it the city is not shown, even if `rightText` is
   * given.
   */
  onlocationPress?: () => void;
};

/** The header of the lab and partner pharmacy screens. */
export function LeftImageCenterText({ text, rightText, onlocationPress }: Props) {
  return (
    <PharmacyHeader
      title={text}
      headerStyle={styles.header}
      action={onlocationPress && <CityButton name={rightText} onPress={onlocationPress} />}
    />
  );
}

type CityProps = { name?: string; onPress: () => void; style?: StyleProp<ViewStyle> };

export function CityButton({ name, onPress, style }: CityProps) {
  return (
    <Touchable label={`Change city, ${name}`} onPress={onPress} style={[styles.city, style]}>
      <MapPin size={12} color={ClassicColors.link_color} />
      <CustomFontTextView variant="strongSmall" numberOfLines={1} style={styles.name}>
        {name}
      </CustomFontTextView>
    </Touchable>
  );
}

/**
 * Of the 96 at most, the pin takes 12 and the gap 4, which leaves 80 for the name. `flexShrink`
 * lets a longer name be cut there.
 */
const styles = StyleSheet.create({
  header: { borderBottomWidth: 1, borderBottomColor: ClassicColors.listing_separator, boxShadow: overlays.cardShadow },
  city: { flexDirection: "row", alignItems: "center", gap: 4, maxWidth: 96 },
  name: { flexShrink: 1 },
});
