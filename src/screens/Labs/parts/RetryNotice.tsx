import { View } from "react-native";

import { Button } from "@/components/buttons/Button";
import { AppText } from "@/components/text/AppText";
import { Colors } from "@/components/tokens/Colors";
import { outlined } from "@/widgets/checkout/OutlinedCard";

import { labStyles } from "./labStyles";

type Props = { title?: string; message: string; onRetry: () => void };

export function RetryNotice({ title, message, onRetry }: Props) {
  return (
    <View style={[outlined.box, labStyles.stack]}>
      {title !== undefined && (
        <AppText variant="body2Bold" align="center">
          {title}
        </AppText>
      )}
      <AppText role="alert" color={Colors.content.gray.secondary} align="center">
        {message}
      </AppText>
      <Button look="secondary" size="medium" label="Retry" onPress={onRetry}>
        Tap to retry
      </Button>
    </View>
  );
}
