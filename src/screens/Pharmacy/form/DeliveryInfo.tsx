/*
 * Reads the stored delivery notes and shows them when they belong to the order's pharmacy.
 */
import { StyleSheet, View } from "react-native";

import { CustomFontTextView } from "@/components/text/CustomFontTextView";
import { type ServerId, isSameId } from "@/model/flags";
import { AppStorageKeys } from "@/state/AppStorageKeys";
import { getDataOrNull } from "@/state/KeyValueStorage";
import { useLoad } from "@foundation/loading/useLoad";

/** What the order's pharmacy says about its deliveries, if it was the last to be chosen. */
export function DeliveryInfo({ pharmacyId }: { pharmacyId: ServerId }) {
  // The empty dependency list ties the load to mounting, not to pharmacyId; a changed id is
  // compared with the notes already read.
  const { data: notes } = useLoad(() => getDataOrNull(AppStorageKeys.DELIVERY_NOTES), []);
  // Notes of another pharmacy are held back, since their terms are not those of this order.
  if (!notes || !isSameId(notes.id, pharmacyId)) return null;

  return (
    <View style={styles.note}>
      <CustomFontTextView variant="strong">Note:</CustomFontTextView>
      <CustomFontTextView variant="body">{notes.delivery_notes}</CustomFontTextView>
      <CustomFontTextView variant="body">{notes.delivery_time}</CustomFontTextView>
    </View>
  );
}

const styles = StyleSheet.create({ note: { gap: 4 } });
