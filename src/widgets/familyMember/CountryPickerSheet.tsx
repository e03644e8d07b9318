import ArrowLeft from "lucide-react-native/icons/arrow-left";
import { useImperativeHandle, useState, type Ref } from "react";
import { StyleSheet, View } from "react-native";

import { IconButton } from "@/components/buttons/IconButton";
import type { Country } from "@/components/countries/countries";
import { CountryFlag } from "@/components/countries/CountryFlag";
import { CountrySearchBox } from "@/components/countries/CountrySearchBox";
import { useCountryData } from "@/components/countries/useCountryData";
import { PagedList } from "@/components/lists/PagedList";
import { Sheet } from "@/components/sheets/Sheet";
import { AppText } from "@/components/text/AppText";
import { Colors } from "@/components/tokens/Colors";
import { Touchable } from "@foundation/press/Touchable";

export interface CountrySelection {
  /** The two-letter code. */
  code: string;
  /** "+" and the calling code; empty for a country without one. */
  dialCode: string;
  name: string;
}

export interface CountryPickerSheetHandle {
  present: () => void;
  dismiss: () => void;
}

type Props = {
  selectedDialCode: string;
  onSelect: (country: CountrySelection) => void;
  onClose: () => void;
  ref: Ref<CountryPickerSheetHandle>;
};

const selectionOf = ({ cca2, name, callingCode: [digits] }: Country) => ({
  code: cca2,
  dialCode: digits ? `+${digits}` : "",
  name,
});

function matching(countries: CountrySelection[], query: string) {
  const search = query.trim().toLowerCase();
  return countries.filter(({ name, dialCode }) => name.toLowerCase().includes(search) || dialCode.includes(search));
}

/** A searchable list of dial codes that its owner presents and dismisses. The search outlasts a dismissal. */
export function CountryPickerSheet({ selectedDialCode, onSelect, onClose, ref }: Props) {
  const [visible, setVisible] = useState(false);
  const [query, setQuery] = useState("");
  const countries = useCountryData()?.findCountries("").map(selectionOf) ?? [];

  useImperativeHandle(ref, () => ({ present: () => setVisible(true), dismiss: () => setVisible(false) }), []);

  function choose(country: CountrySelection) {
    onSelect(country);
    onClose();
  }

  return (
    <Sheet visible={visible} label="Add Country" height="90%" onClose={() => setVisible(false)} onClosed={onClose}>
      <View style={styles.row}>
        <IconButton icon={ArrowLeft} label="Back" onPress={onClose} />
        <AppText role="heading" variant="h2Medium">
          Add Country
        </AppText>
      </View>
      <CountrySearchBox placeholder="Search country" value={query} onChangeText={setQuery} />
      <PagedList
        key={query}
        list={{ items: matching(countries, query), loading: false }}
        keyOf={({ code }) => code}
        renderItem={(country) => (
          <DialCodeRow
            country={country}
            selected={country.dialCode === selectedDialCode}
            onPress={() => choose(country)}
          />
        )}
        empty={
          <AppText align="center" color={Colors.content.gray.secondary} style={styles.empty}>
            No countries found
          </AppText>
        }
      />
    </Sheet>
  );
}

function DialCodeRow({
  country,
  selected,
  onPress,
}: {
  country: CountrySelection;
  selected: boolean;
  onPress: () => void;
}) {
  return (
    <Touchable exactTouchArea selected={selected} onPress={onPress} style={[styles.row, selected && styles.selected]}>
      <CountryFlag code={country.code} width={24} />
      <AppText numberOfLines={1} style={styles.name}>
        {country.name}
      </AppText>
      <AppText color={Colors.content.gray.secondary}>{country.dialCode}</AppText>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: "row", alignItems: "center", gap: 12, minHeight: 48, paddingHorizontal: 16 },
  selected: { backgroundColor: Colors.background.primary.light },
  name: { flex: 1 },
  empty: { padding: 32 },
});
