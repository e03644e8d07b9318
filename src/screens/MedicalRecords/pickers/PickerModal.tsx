/*
 * Draws the full-screen frame that the pickers share: a header with title, close button and
 * optional search box, then a scrolling body for the caller's lists. It keeps no search text
 * itself; typing goes through `search.setQuery` to the caller, whose lists come back as
 * `children`. The prompt under the lists leads back up to the search box through a shared ref.
 */
import CircleX from "lucide-react-native/icons/circle-x";
import X from "lucide-react-native/icons/x";
import { type ReactNode, useRef } from "react";
import { ScrollView, StyleSheet, View, type TextInput } from "react-native";

import { Button } from "@/components/buttons/Button";
import { IconButton } from "@/components/buttons/IconButton";
import { AppModal } from "@/components/dialogs/AppModal";
import { Loader } from "@/components/feedback/Loader";
import { openKeyboard } from "@/components/fields/openKeyboard";
import { SearchBox } from "@/components/fields/SearchBox";
import { Screen } from "@/components/layout/Screen";
import { CustomFontTextView } from "@/components/text/CustomFontTextView";
import { ClassicColors } from "@/components/tokens/ClassicColors";

import type { SearchText } from "./useSearchText";

type Props = {
  title: string;
  onClose: () => void;
  /** For the back key, where it differs from the close button. */
  onBack?: () => void;
  /** Opposite the close button. */
  action?: ReactNode;
  /**
   * The result of `useSearchText` can be spread in here. Without it there is no search box, and so
   * no field for the prompt's button to focus.
   */
  search?: SearchText & { placeholder: string; autoFocus?: boolean };
  /** Asked under the lists, above a button that leads to the search field. */
  searchPrompt?: string;
  /**
   * This and `overlay` are not picked out below; they travel in `frame` to `Screen`, which lays
   * them out.
   */
  footer?: ReactNode;
  overlay?: ReactNode;
  children: ReactNode;
};

/** Lists to choose from, over the whole screen. Mount it to show it. */
export function PickerModal({
  title,
  onClose,
  onBack = onClose,
  action,
  search,
  searchPrompt,
  children,
  ...frame
}: Props) {
  // Links the search box in the header with the prompt's button in the body. It stays null while
  // no search box is drawn.
  const field = useRef<TextInput>(null);

  // Both sides of the title must be equally wide to keep it centred: 22 without an action, at
  // least 48 each with one. The test is for undefined, so a caller that passes `false` while it
  // loads already gets the wide sides, and the title does not shift when the action appears.
  const header = (
    <View style={styles.header}>
      <View style={styles.titleRow}>
        <View style={action !== undefined ? styles.wideSide : styles.blank}>{action}</View>
        <CustomFontTextView role="heading" variant="strong" numberOfLines={2} style={styles.title}>
          {title}
        </CustomFontTextView>
        <View style={[styles.close, action !== undefined && styles.wideSide]}>
          {/* It lies where the search icon was, which a double tap must not close again. */}
          <IconButton icon={X} label="Close" commits onPress={onClose} />
        </View>
      </View>
      {search && (
        <SearchBox
          ref={field}
          placeholder={search.placeholder}
          autoFocus={search.autoFocus}
          value={search.query}
          onChangeText={search.setQuery}
          trailing={
            search.query !== "" && (
              <IconButton icon={CircleX} size={18} label="Clear" onPress={() => search.setQuery("")} />
            )
          }
        />
      )}
    </View>
  );

  // `visible` is constant, since showing and hiding is left to the parent that mounts this. The
  // "handled" setting lets a tap reach a row while the keyboard is open; otherwise the first tap
  // would only put the keyboard away.
  return (
    <AppModal visible animationType="slide" label={title} onRequestClose={onBack}>
      <Screen header={header} {...frame}>
        <ScrollView
          keyboardShouldPersistTaps="handled"
          keyboardDismissMode="on-drag"
          contentContainerStyle={styles.body}
        >
          {children}
          {searchPrompt !== undefined && (
            <View style={styles.prompt}>
              <CustomFontTextView variant="body">{searchPrompt}</CustomFontTextView>
              <Button
                look="navyOutlined"
                size="medium"
                onPress={() => openKeyboard(field.current)}
                style={styles.search}
              >
                Search
              </Button>
            </View>
          )}
        </ScrollView>
      </Screen>
    </AppModal>
  );
}

export const PickerLoader = () => <Loader size="large" style={styles.loader} />;

const styles = StyleSheet.create({
  header: { gap: 12, padding: 16, borderBottomWidth: 1, borderBottomColor: ClassicColors.separator_color },
  titleRow: { flexDirection: "row", alignItems: "center", gap: 4 },
  // As wide as the close button, which centres the title.
  blank: { width: 22 },
  wideSide: { minWidth: 48 },
  close: { alignItems: "flex-end" },
  title: { flex: 1, textAlign: "center" },
  body: { paddingBottom: 24 },
  loader: { padding: 32 },
  prompt: { alignItems: "center", gap: 12, paddingTop: 28 },
  search: { minWidth: 140 },
});
