import { useState, type ComponentProps } from "react";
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
  height?: ComponentProps<typeof Sheet>["height"];
  /** For a caller that keeps the search from one opening to the next. */
  initialQuery?: string;
  onQueryChange?: (query: string) => void;
  /** The caller closes the picker. */
  onSelect: (country: Country) => void;
  onClose: () => void;
};

/** Every country with its flag and calling code, under a search box. It needs no network. */
export function CountryPicker({ visible, onClose, texts = TEXTS, height = "100%", ...props }: Props) {
  return (
    <Sheet visible={visible} title={texts.title} height={height} onClose={onClose}>
      <CountrySearch {...props} texts={texts} />
    </Sheet>
  );
}

function CountrySearch({
  selected,
  isSelected = ({ cca2 }) => cca2 === selected,
  texts,
  initialQuery = "",
  onQueryChange,
  onSelect,
}: Omit<Props, "visible" | "height" | "onClose"> & { texts: typeof TEXTS }) {
  const [query, setQuery] = useState(initialQuery);
  const countries = useCountryData();

  function search(text: string) {
    setQuery(text);
    onQueryChange?.(text);
  }

  return (
    <>
      <CountrySearchBox autoFocus placeholder={texts.search} value={query} onChangeText={search} />
      <PagedList
        key={query}
        list={{ items: countries?.findCountries(query, selected) ?? [], loading: countries === undefined }}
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
