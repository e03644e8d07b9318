import Camera from "lucide-react-native/icons/camera";
import Images from "lucide-react-native/icons/images";
import Upload from "lucide-react-native/icons/upload";
import { StyleSheet, View } from "react-native";

import { OptionRow } from "@/components/options/OptionRow";
import { AppText } from "@/components/text/AppText";

const CATEGORIES = [
  { id: "camera", title: "Take a Photo", icon: Camera },
  { id: "gallery", title: "Upload from Gallery", icon: Images },
  { id: "file", title: "Upload a File", icon: Upload },
] as const;

type Props = { listingTitle: string; onPress: (category: (typeof CATEGORIES)[number]) => void };

/** Asks where a new record comes from. */
export function UploadCategoryItems({ listingTitle, onPress }: Props) {
  return (
    <View style={styles.list}>
      <AppText role="heading" variant="body1SemiBold" style={styles.title}>
        {listingTitle}
      </AppText>
      {CATEGORIES.map((category) => (
        <OptionRow key={category.id} icon={category.icon} label={category.title} onPress={() => onPress(category)} />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  list: { gap: 12, paddingHorizontal: 16, paddingBottom: 24 },
  title: { paddingTop: 12, paddingBottom: 4 },
});
