import { useNavigation } from "@react-navigation/native";
import { type StyleProp, type ViewStyle } from "react-native";
import { useSafeAreaInsets } from "react-native-safe-area-context";

import { HEADER_BACK_TITLE } from "@/services/texts/labels";

import { TitleBar } from "./TitleBar";

type Props = {
  title?: string;
  titleColor?: string;
  /** Called instead of going back. */
  onBackPress?: () => void;
  headerContainer?: StyleProp<ViewStyle>;
};

/** The header of the redesigned screens. The arrow shows only when there is a screen to go back to. */
export function FormHeader({ title, titleColor, onBackPress, headerContainer }: Props) {
  const navigation = useNavigation();
  const { top } = useSafeAreaInsets();

  return (
    <TitleBar
      title={title}
      backLabel={HEADER_BACK_TITLE}
      onBack={navigation.canGoBack() ? (onBackPress ?? navigation.goBack) : undefined}
      style={[{ marginTop: top }, headerContainer]}
      titleStyle={titleColor !== undefined && { color: titleColor }}
    />
  );
}
