import Search from "lucide-react-native/icons/search";
import { StyleSheet } from "react-native";

import { CustomFontTextView } from "@/components/text/CustomFontTextView";
import { colorScheme } from "@/components/tokens/colorScheme";
import { homeStyle } from "@/components/tokens/homeStyle";
import { Touchable } from "@foundation/press/Touchable";

import { cardText } from "../cardText";

type Props = { inputPressed: () => void; placeholderText?: string };

/** Looks like a field, but leads to the screen that has one. */
export function SearchInput({
  inputPressed,
  placeholderText = "Find Doctors, Specialities, Disease and Hospitals...",
}: Props) {
  return (
    <Touchable onPress={inputPressed} pressedOpacity={0.9} style={[homeStyle.searchInput, styles.box]}>
      <Search size={18} color={colorScheme.AppGrayColor} />
      <CustomFontTextView numberOfLines={1} variant="caption" style={cardText.fill}>
        {placeholderText}
      </CustomFontTextView>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  box: {
    flexDirection: "row",
    alignItems: "center",
    gap: 8,
    minHeight: 44,
    paddingVertical: 6,
    paddingHorizontal: 14,
    backgroundColor: colorScheme.AppWhite,
  },
});
