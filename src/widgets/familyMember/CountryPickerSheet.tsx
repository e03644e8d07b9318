import { useImperativeHandle, useState, type Ref } from "react";

import type { Country } from "@/components/countries/countries";
import { CountryPicker } from "@/components/countries/CountryPicker";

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
  onClose?: () => void;
  ref: Ref<CountryPickerSheetHandle>;
};

const TEXTS = { title: "Add Country", search: "Search country", empty: "No countries found" };

const selectionOf = ({ cca2, name, callingCode: [digits] }: Country): CountrySelection => ({
  code: cca2,
  dialCode: digits ? `+${digits}` : "",
  name,
});

/** The country picker for an owner that knows only a dial code, and presents the picker by reference. */
export function CountryPickerSheet({ selectedDialCode, onSelect, onClose, ref }: Props) {
  const [visible, setVisible] = useState(false);
  const [query, setQuery] = useState("");

  function dismiss() {
    setVisible(false);
    if (visible) onClose?.();
  }

  useImperativeHandle(ref, () => ({ present: () => setVisible(true), dismiss }));

  return (
    <CountryPicker
      visible={visible}
      texts={TEXTS}
      height="90%"
      initialQuery={query}
      onQueryChange={setQuery}
      isSelected={(country) => selectionOf(country).dialCode === selectedDialCode}
      onSelect={(country) => {
        onSelect(selectionOf(country));
        dismiss();
      }}
      onClose={dismiss}
    />
  );
}
