import type { ComponentType, ReactNode } from "react";
import { StyleSheet, View, type StyleProp, type ViewStyle } from "react-native";
import { useSafeAreaInsets } from "react-native-safe-area-context";

import { Pressable } from "../buttons/Pressable";
import { ClassicColors } from "../tokens/ClassicColors";
import { PharmacyHeader } from "./PharmacyHeader";
import { Screen } from "./Screen";

type Props = {
  children?: ReactNode;
  headerTitle?: string;
  headershow?: boolean;
  onIconPress?: () => void;
  headerStyle?: StyleProp<ViewStyle>;
  /** Drawn whenever the titled header is not. */
  Header?: ComponentType;
  backgroundColor?: string;
  containerStyle?: StyleProp<ViewStyle>;
  /** Shows the bottom bar. It floats over the page, so leave room for it at the end of the content. */
  bottomView?: boolean;
  bottomButtonText?: string;
  onButtonPress?: () => void;
  buttonDisable?: boolean;
  loading?: boolean;
  buttonStyle?: StyleProp<ViewStyle>;
  screenInsets?: { bottom: number };
};

/** The page of the pharmacy, order and health-plan forms: header, body and a floating bottom button. */
export function PreviewLayout({
  children,
  headerTitle,
  headershow = true,
  onIconPress,
  headerStyle,
  Header,
  backgroundColor = ClassicColors.FORM_BACKGROUND_COLOR,
  containerStyle,
  bottomView,
  ...bar
}: Props) {
  const insets = useSafeAreaInsets();
  const { bottom } = bar.screenInsets ?? insets;

  return (
    <Screen edges={[]} backgroundColor={backgroundColor} contentStyle={containerStyle}>
      {headerTitle && headershow ? (
        <PharmacyHeader title={headerTitle} onBack={onIconPress} headerStyle={headerStyle} />
      ) : (
        Header && <Header />
      )}
      {children}
      {bottomView && (
        <View style={styles.bar}>
          <Pressable
            text={bar.bottomButtonText}
            onPress={bar.onButtonPress}
            disabled={bar.buttonDisable}
            loading={bar.loading}
            style={[bar.buttonStyle, { marginBottom: 16 + bottom }]}
          />
        </View>
      )}
    </Screen>
  );
}

const styles = StyleSheet.create({
  bar: {
    position: "absolute",
    left: 0,
    right: 0,
    bottom: 0,
    alignItems: "center",
    paddingTop: 16,
    backgroundColor: ClassicColors.white,
    boxShadow: "0 10.5px 36px rgba(0, 0, 0, 0.19)",
  },
});
