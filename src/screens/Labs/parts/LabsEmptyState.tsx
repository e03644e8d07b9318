/*
 * Shows that a list has nothing to offer and suggests a next step. The suggestion panel is also
 * exported, for places that need the text and button without the icon and title.
 */
import Frown from "lucide-react-native/icons/frown";
import Plus from "lucide-react-native/icons/plus";
import { StyleSheet, View } from "react-native";

import { Button } from "@/components/buttons/Button";
import { Disc } from "@/components/layout/Disc";
import { outlined } from "@/components/layout/OutlinedCard";
import { AppText } from "@/components/text/AppText";
import { Colors } from "@/components/tokens/Colors";

type Props = { title: string; helperText: string; buttonText: string; onPress: () => void; showPlusIcon?: boolean };

/**
 * Keeps the title and passes the rest on untouched, so an omitted `showPlusIcon` still gets its
 * default in the panel.
 */
export function LabsEmptyState({ title, ...suggestion }: Props) {
  return (
    <View style={styles.state}>
      <Disc size={80} color={Colors.background.primary.light}>
        <Disc size={60}>
          <Frown size={34} color={Colors.content.primary.default} />
        </Disc>
      </Disc>
      <AppText variant="body1SemiBold" align="center">
        {title}
      </AppText>
      <Suggestion {...suggestion} />
    </View>
  );
}

/**
 * The plus is drawn unless `showPlusIcon` is false.
 */
export function Suggestion({ helperText, buttonText, onPress, showPlusIcon = true }: Omit<Props, "title">) {
  return (
    <View style={[outlined.box, styles.panel]}>
      <AppText color={Colors.content.gray.secondary} align="center">
        {helperText}
      </AppText>
      <Button
        look="primary"
        size="medium"
        color={Colors.background.accent.emphasis}
        icon={showPlusIcon ? Plus : undefined}
        onPress={onPress}
      >
        {buttonText}
      </Button>
    </View>
  );
}

/**
 * `flexGrow` lets the state fill the free height and centre itself in it. The panel needs its own
 * stretch, because the state centres its children and would otherwise shrink the panel to its
 * content.
 */
const styles = StyleSheet.create({
  state: { flexGrow: 1, alignItems: "center", justifyContent: "center", gap: 16, paddingVertical: 32 },
  panel: { alignSelf: "stretch", gap: 12 },
});
