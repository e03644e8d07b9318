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

type Props = {
  visible: boolean;
  /** The two-letter code of the country to mark. */
  selected?: string;
  /** The caller closes the picker. */
  onSelect: (country: Country) => void;
  onClose: () => void;
};

/** Every country with its flag and calling code, under a search box. It needs no network. */
export function CountryPicker({ visible, onClose, ...props }: Props) {
  return (
    <Sheet visible={visible} title="Select Country" height="100%" onClose={onClose}>
      <CountrySearch {...props} />
    </Sheet>
  );
}

function CountrySearch({ selected, onSelect }: Pick<Props, "selected" | "onSelect">) {
  const [query, setQuery] = useState("");
  const found = useCountryData()?.findCountries(query, selected);

  return (
    <>
      <CountrySearchBox autoFocus placeholder="Search by country or code" value={query} onChangeText={setQuery} />
      <PagedList
        key={query}
        list={{ items: found ?? [], loading: !found }}
        keyOf={(country) => country.cca2}
        renderItem={(country) => (
          <CountryRow country={country} selected={country.cca2 === selected} onPress={() => onSelect(country)} />
        )}
        empty={
          <AppText align="center" color={Colors.content.gray.secondary} style={styles.empty}>
            No country found
          </AppText>
        }
      />
    </>
  );
}

const styles = StyleSheet.create({
  empty: { padding: 32 },
});
