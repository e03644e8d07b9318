import { StyleSheet, View } from "react-native";

import { CustomFontTextView } from "@/components/text/CustomFontTextView";
import { homeStyle } from "@/components/tokens/homeStyle";

import { ServiceCard, WideServiceCard } from "./ServiceCard";
import { logTilePress, type Tile } from "./tiles";

type Props = { heading: string | undefined; data: Tile[]; onItemPress: (tile: Tile) => void };

/** Tiles, two to a row. One that is left over takes its row alone. */
export function DataList({ heading, data, onItemPress }: Props) {
  function press(tile: Tile) {
    logTilePress(tile);
    onItemPress(tile);
  }

  return (
    <View>
      {heading !== undefined && (
        <CustomFontTextView role="heading" style={homeStyle.listHeading}>
          {heading}
        </CustomFontTextView>
      )}
      <View style={styles.grid}>
        {data.map((tile, index) => {
          const Card = index === data.length - 1 && index % 2 === 0 ? WideServiceCard : ServiceCard;
          return <Card key={index} item={tile} onPress={() => press(tile)} />;
        })}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  grid: { flexDirection: "row", flexWrap: "wrap", justifyContent: "space-between", paddingHorizontal: 16 },
});
