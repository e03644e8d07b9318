import { StyleSheet } from "react-native";

import { Picture, type PictureSource } from "@foundation/pictures/Picture";

import { background, content } from "../shared-core/tokens/FitColors";
import { FitButton } from "../shared-core/ui/FitButton";
import { Caption, FitText } from "../shared-core/ui/FitText";
import { Fill, Row } from "../shared-core/ui/layout";

type Props = {
  iconName: PictureSource;
  title: string;
  description: string;
  /** The link's text. Only the link takes presses. */
  subTitle: string;
  onPress: () => void;
  disabled?: boolean;
};

export function DeviceOptionCard({ iconName, title, description, subTitle, onPress, disabled = false }: Props) {
  return (
    <Row gap={12} style={styles.card}>
      <Picture source={iconName} style={styles.picture} />
      <Fill gap={4}>
        <FitText variant="body2SemiBold" color={content.gray.emphasis}>
          {title}
        </FitText>
        <Caption variant="body3Regular">{description}</Caption>
        <FitButton look="plain" loading={disabled} onPress={onPress} style={styles.link}>
          {subTitle}
        </FitButton>
      </Fill>
    </Row>
  );
}

const styles = StyleSheet.create({
  card: {
    alignItems: "flex-start",
    padding: 16,
    paddingBottom: 4,
    borderRadius: 16,
    backgroundColor: background.gray.secondary,
  },
  picture: { width: 54, height: 38 },
  link: { alignSelf: "flex-end", paddingHorizontal: 0 },
});
