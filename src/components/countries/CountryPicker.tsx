import Search from "lucide-react-native/icons/search";
import { useState } from "react";
import { StyleSheet, View } from "react-native";

import { BareInput } from "../fields/BareInput";
import { PagedList } from "../lists/PagedList";
import { Sheet } from "../sheets/Sheet";
import { AppText } from "../text/AppText";
import { Colors } from "../tokens/Colors";
import { typography } from "../tokens/typography";
import type { Country } from "./countries";
import { CountryRow } from "./CountryRow";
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
      <View style={styles.searchBox}>
        <Search size={18} color={Colors.content.gray.secondary} />
        <BareInput
          autoFocus
          autoCorrect={false}
          placeholder="Search by country or code"
          placeholderTextColor={Colors.content.gray.tertiary}
          value={query}
          onChangeText={setQuery}
          style={styles.searchText}
        />
      </View>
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
  searchBox: {
    flexDirection: "row",
    alignItems: "center",
    gap: 8,
    marginHorizontal: 16,
    marginBottom: 12,
    paddingHorizontal: 12,
    borderWidth: 1,
    borderRadius: 8,
    borderColor: Colors.stroke.gray.default,
    backgroundColor: Colors.background.gray.secondary,
  },
  searchText: { ...typography.body3Regular, flex: 1, height: 44, color: Colors.content.gray.default },
  empty: { padding: 32 },
});
