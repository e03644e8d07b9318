/*
 * Draws a lab's logo, alone or in a row with its name, with an icon for labs that have none.
 */
import FlaskConical from "lucide-react-native/icons/flask-conical";
import { View } from "react-native";

import { Disc } from "@/components/layout/Disc";
import { AppText } from "@/components/text/AppText";
import { Colors } from "@/components/tokens/Colors";
import { Picture } from "@foundation/pictures/Picture";

import { labStyles } from "./labStyles";

type Props = { uri?: string; size: number; /** Without it the logo is round. */ radius?: number };

/** A flask stands in for a lab without a logo. */
export function LabLogo({ uri, size, radius = size / 2 }: Props) {
  // An empty uri counts as no logo. At size 40 the default radius is 20, a full circle; a given
  // `radius` shapes the picture only, not the flask's disc.
  if (uri) return <Picture source={uri} size={size} contentFit="cover" style={{ borderRadius: radius }} />;
  return (
    <Disc size={size}>
      <FlaskConical size={size * 0.6} color={Colors.content.primary.default} />
    </Disc>
  );
}

/**
 * "Lab" stands in only for an undefined name; an empty one stays empty.
 */
export function LabName({ name = "Lab", uri }: { name?: string; uri?: string }) {
  return (
    <View style={labStyles.inline}>
      <LabLogo uri={uri} size={20} />
      <AppText variant="body3Medium" numberOfLines={1} style={labStyles.fill}>
        {name}
      </AppText>
    </View>
  );
}
