import { StyleSheet, View } from "react-native";
import { SvgXml } from "react-native-svg";

import { Colors } from "../tokens/Colors";
import { useCountryData } from "./useCountryData";

/** The flag of a two-letter country code. Its box stays empty for an unknown one. */
export function CountryFlag({ code }: { code: string }) {
  const drawing = useCountryData()?.flagOf(code);

  return (
    <View aria-hidden style={styles.box}>
      {drawing ? <SvgXml xml={drawing} width="100%" height="100%" /> : null}
    </View>
  );
}

const styles = StyleSheet.create({
  box: {
    width: 30,
    aspectRatio: 3 / 2,
    overflow: "hidden",
    borderRadius: 2,
    boxShadow: `0 0 0 1px ${Colors.stroke.gray.disable}`,
  },
});
