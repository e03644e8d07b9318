import { useState } from "react";
import { StyleSheet } from "react-native";

import { PagedList } from "../lists/PagedList";
import { Sheet } from "../sheets/Sheet";
import { AppText } from "../text/AppText";
import { Colors } from "../tokens/Colors";
import type { Country } from "./countries";
import { CountryRow } from "./CountryRow";
import { CountrySearchBox } from "./CountrySearchBox";
import { useCountryData } from "./useCountryData";

const TEXTS = { title: "Select Country", search: "Search by country or code", empty: "No country found" };

type Props = {
  visible: boolean;
  /** The two-letter code of the country to mark. */
  selected?: string;
  /** Marks countries by another rule, such as all of one calling code. */
  isSelected?: (country: Country) => boolean;
  texts?: typeof TEXTS;
  /** The caller closes the picker. */
  onSelect: (country: Country) => void;
  onClose: () => void;
};

/** Every country with its flag and calling code, under a search box. It needs no network. */
export function CountryPicker({ visible, onClose, texts = TEXTS, ...props }: Props) {
  return (
    <Sheet visible={visible} title={texts.title} height="100%" onClose={onClose}>
      <CountrySearch {...props} texts={texts} />
    </Sheet>
  );
}

function CountrySearch({
  selected,
  isSelected = ({ cca2 }) => cca2 === selected,
  texts,
  onSelect,
}: Omit<Props, "visible" | "onClose"> & { texts: typeof TEXTS }) {
  const [query, setQuery] = useState("");
  const found = useCountryData()?.findCountries(query, selected);

  return (
    <>
      <CountrySearchBox autoFocus placeholder={texts.search} value={query} onChangeText={setQuery} />
      <PagedList
        key={query}
        list={{ items: found ?? [], loading: !found }}
        keyOf={(country) => country.cca2}
        renderItem={(country) => (
          <CountryRow country={country} selected={isSelected(country)} onPress={() => onSelect(country)} />
        )}
        empty={
          <AppText align="center" color={Colors.content.gray.secondary} style={styles.empty}>
            {texts.empty}
          </AppText>
        }
      />
    </>
  );
}

const styles = StyleSheet.create({
  empty: { padding: 32 },
});
