/*
 * Groups the results of a search into at most three cards and passes the tapped hit to `onOpen`.
 * The first card joins specialties, services and diseases, in that order and without a heading,
 * while doctors and hospitals get a headed card each.
 */
import { ScrollView, StyleSheet, View } from "react-native";

import { Colors } from "@/components/tokens/Colors";
import type { SearchItem, SearchResults } from "@/model/search";
import { AlgoliaResultItem } from "@/widgets/search/AlgoliaResultItem";
import { Touchable } from "@foundation/press/Touchable";

import { Heading } from "./Heading";

type Props = { results: SearchResults; onOpen: (item: SearchItem) => void };

/**
 * The key joins type and id because one card can mix types: a service and a disease that both have
 * id 7 become `service-7` and `disease-7`.
 */
function HitCard({ heading, hits, onOpen }: Pick<Props, "onOpen"> & { heading?: string; hits: SearchItem[] }) {
  // An empty group would otherwise leave a blank card or a heading with nothing under it.
  if (hits.length === 0) return null;
  return (
    <View style={styles.card}>
      {heading && <Heading>{heading}</Heading>}
      {hits.map((item) => (
        <Touchable key={`${item.type}-${item.id}`} onPress={() => onOpen(item)}>
          <AlgoliaResultItem item={item} />
        </Touchable>
      ))}
    </View>
  );
}

export function SearchHits({ results: { specialty, service, disease, doctor, hospital }, onOpen }: Props) {
  return (
    <ScrollView keyboardShouldPersistTaps="handled" keyboardDismissMode="on-drag" contentContainerStyle={styles.cards}>
      <HitCard hits={[...specialty, ...service, ...disease]} onOpen={onOpen} />
      <HitCard heading="Doctors" hits={doctor} onOpen={onOpen} />
      <HitCard heading="Hospitals / Clinics" hits={hospital} onOpen={onOpen} />
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  cards: { gap: 8, padding: 12 },
  card: {
    gap: 8,
    paddingHorizontal: 16,
    paddingVertical: 14,
    borderRadius: 12,
    backgroundColor: Colors.background.additional.white,
  },
});
