import { StyleSheet, View } from "react-native";

import { CustomFontTextView } from "@/components/text/CustomFontTextView";
import { AppStorageKeys } from "@/state/AppStorageKeys";
import { getDataOrNull } from "@/state/KeyValueStorage";
import { useLoad } from "@foundation/loading/useLoad";

/** What the pharmacy that was chosen last says about its deliveries. */
export function DeliveryInfo() {
  const { data: notes } = useLoad(() => getDataOrNull(AppStorageKeys.DELIVERY_NOTES), []);
  if (!notes) return null;

  return (
    <View style={styles.note}>
      <CustomFontTextView variant="strong">Note:</CustomFontTextView>
      <CustomFontTextView variant="body">{notes.delivery_notes}</CustomFontTextView>
      <CustomFontTextView variant="body">{notes.delivery_time}</CustomFontTextView>
    </View>
  );
}

const styles = StyleSheet.create({ note: { gap: 4 } });
