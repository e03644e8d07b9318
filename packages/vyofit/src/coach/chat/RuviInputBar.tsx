import type { LucideIcon } from "lucide-react-native";
import Mic from "lucide-react-native/icons/mic";
import SendHorizontal from "lucide-react-native/icons/send-horizontal";
import { useState } from "react";
import { Keyboard, StyleSheet, View } from "react-native";

import { Touchable } from "@foundation/press/Touchable";

import { background, content } from "../../shared-core/tokens/FitColors";
import { fitTypography } from "../../shared-core/tokens/fitTypography";
import { FitInput } from "../../shared-core/ui/FitInput";
import { Footer } from "../../shared-core/ui/FitScreen";
import { Caption, FitText } from "../../shared-core/ui/FitText";
import { Disc, Row } from "../../shared-core/ui/layout";

const HEIGHT = 43;

type Props = {
  disabled: boolean;
  onSend: (text: string) => void;
  /** Offers a microphone button while nothing is typed. */
  onMicPress?: () => void;
};

export function RuviInputBar({ disabled, onSend, onMicPress }: Props) {
  const [text, setText] = useState("");
  const message = text.trim();

  function send() {
    onSend(message);
    setText("");
    Keyboard.dismiss();
  }

  const button = (label: string, Icon: LucideIcon, onPress: () => void) => (
    <Touchable label={label} disabled={disabled} onPress={onPress} style={disabled && styles.locked}>
      <Disc size={HEIGHT} color={background.primary.default}>
        <Icon size={20} color={content.gray.white} />
      </Disc>
    </Touchable>
  );

  return (
    <Footer style={styles.bar}>
      <Row style={styles.row}>
        <View style={styles.box}>
          {/* An unseen copy gives the box its height: the browser's field does not grow with its text. */}
          <FitText aria-hidden variant="body2Regular" style={[styles.text, styles.copy]}>{`${text} `}</FitText>
          <FitInput
            multiline
            placeholder="Ask Ruvi..."
            value={text}
            onChangeText={setText}
            style={[styles.text, styles.field]}
          />
        </View>
        {message === ""
          ? onMicPress && button("Voice input", Mic, onMicPress)
          : button("Send message", SendHorizontal, send)}
      </Row>
      <Caption align="center">Ruvi is AI and can make mistakes.</Caption>
    </Footer>
  );
}

const styles = StyleSheet.create({
  bar: { gap: 8, paddingBottom: 10, backgroundColor: background.gray.tertiary },
  row: { alignItems: "flex-end" },
  box: {
    flex: 1,
    minHeight: HEIGHT,
    maxHeight: 120,
    overflow: "hidden",
    borderRadius: 22,
    backgroundColor: background.gray.white,
  },
  text: { ...fitTypography.body2Regular, paddingHorizontal: 16, paddingVertical: 11 },
  copy: { opacity: 0 },
  field: { ...StyleSheet.absoluteFill, textAlignVertical: "top" },
  locked: { opacity: 0.5 },
});
