/*
 * Lets the patient pick where the money goes and opens the account step with that choice. One
 * request brings both banks and wallets; the kind selects a list and the search narrows it. There
 * is no button for the next step, since pressing a row moves on. The kind can be switched only
 * when the route names the one to open on.
 */
import { useState } from "react";
import { View, StyleSheet } from "react-native";

import { getBankLists } from "@/api/claims";
import { failureText } from "@/api/core/failures";
import { LoadFailure } from "@/components/feedback/LoadFailure";
import { SearchBox } from "@/components/fields/SearchBox";
import { CustomFontTextView } from "@/components/text/CustomFontTextView";
import { ClassicColors } from "@/components/tokens/ClassicColors";
import type { ReimbursementMedium, MediumKind } from "@/model/claim";
import { NavigateTo } from "@/navigation/NavigationHelpers";
import type { ScreenProps } from "@/navigation/routeParams";
import { useToken } from "@/state/hooks";
import { useLoad } from "@foundation/loading/useLoad";
import { Picture } from "@foundation/pictures/Picture";
import { Touchable } from "@foundation/press/Touchable";

import { LayoutContainer } from "../LayoutContainer";
import { ToggleButtons } from "./ToggleButtons";

const KINDS = ["Mobile Wallet", "Refund In Bank"] as const;

export function BankSelection(screen: ScreenProps<"BankSelection">) {
  // Does two things: it sets the kind shown first, and its presence makes the toggle appear.
  const { claim_data, selected_toggle_button: opensOn } = screen.route.params;
  const token = useToken();
  const [kind, setKind] = useState<MediumKind>(opensOn ?? "Refund In Bank");
  // Kept when the kind is switched, so the same search then applies to the other list.
  const [searchQuery, setSearchQuery] = useState("");
  // Loaded once for both kinds, so switching between them sends no request.
  const media = useLoad(() => getBankLists(token), []);
  const is_bank = kind === "Refund In Bank";
  // Empty until the lists have arrived, and also if the answer lacks this one.
  const offered = (is_bank ? media.data?.banks : media.data?.mobile_wallets) ?? [];
  // Ignores case, so "ind" finds "Indus Bank". An empty search matches every name, but an entry
  // without a name is left out even then.
  const matches = offered.filter(({ name }) => name?.toLowerCase().includes(searchQuery.toLowerCase()));
  // Adds the kind to the chosen entry, because the account step words its heading by it, "Enter
  // IBAN No." or "Enter Account No.".
  const choose = (medium: ReimbursementMedium) =>
    NavigateTo(screen, "AccountInfo", { claim_data, bank: { ...medium, is_bank } });

  return (
    <LayoutContainer step={3}>
      {opensOn && <ToggleButtons buttons={KINDS} selected_button={kind} handleToggle={setKind} />}
      <SearchBox
        value={searchQuery}
        onChangeText={setSearchQuery}
        placeholder="Search bank account..."
        placeholderTextColor={ClassicColors.black}
        boxStyle={styles.search}
      />
      <CustomFontTextView role="heading" variant="title">
        Select Bank
      </CustomFontTextView>
      {!media.loading && media.error !== undefined && (
        <LoadFailure
          error={media.error}
          message={failureText(media.error, "Something went wrong.")}
          onRetry={media.reload}
        />
      )}
      <View>
        {matches.map((bank) => (
          <Touchable key={bank.name} commits onPress={() => choose(bank)} style={styles.row}>
            <Picture source={bank.logo} style={styles.logo} />
            <CustomFontTextView variant="text">{bank.name}</CustomFontTextView>
          </Touchable>
        ))}
      </View>
    </LayoutContainer>
  );
}

const styles = StyleSheet.create({
  search: { height: 54 },
  row: {
    flexDirection: "row",
    alignItems: "center",
    gap: 22,
    minHeight: 54,
    borderBottomWidth: 1,
    borderColor: ClassicColors.listing_separator,
  },
  logo: { width: 36, height: 22 },
});
