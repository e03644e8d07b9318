/*
 * Lets the user write a message of several lines and send it. The draft lives here and its trimmed
 * form decides which round button is shown: send when there is something to say, the microphone
 * when there is not and the caller handles it. Sending hands the text to the caller and empties
 * the field.
 */
import { useState } from "react";
import { Keyboard, StyleSheet, View } from "react-native";

import { Touchable, type TouchableProps } from "@foundation/press/Touchable";

import { background } from "../../shared-core/tokens/FitColors";
import { fitTypography } from "../../shared-core/tokens/fitTypography";
import { FitInput } from "../../shared-core/ui/FitInput";
import { Footer } from "../../shared-core/ui/FitScreen";
import { Caption, FitText } from "../../shared-core/ui/FitText";
import { Disc, Row } from "../../shared-core/ui/layout";
import { MicIcon, SendIcon } from "../icons";

/**
 * Shared by the empty box and the round buttons, so that they line up while the text has one line.
 */
const HEIGHT = 43;

type Props = {
  /** Locks the send button only: the user may go on writing. */
  disabled?: boolean;
  placeholder?: string;
  /**
   * Gets the text without the blanks around it; line breaks inside stay.
   */
  onSend: (text: string) => void;
  /** Offers a microphone button while nothing is typed. */
  onMicPress?: () => void;
};

export function RuviInputBar({ disabled, placeholder = "Ask Ruvi...", onSend, onMicPress }: Props) {
  const [text, setText] = useState("");
  // A draft of blanks alone counts as nothing typed.
  const message = text.trim();

  // Reached only from the send button, which is there only when `message` has text, so no empty
  // message goes out. The draft is cleared at once, without waiting for an answer.
  function send() {
    onSend(message);
    setText("");
    Keyboard.dismiss();
  }

  return (
    <Footer style={styles.bar}>
      <Row style={styles.row}>
        <View style={styles.box}>
          {/* An unseen copy gives the box its height: the browser's field does not grow with its text. */}
          <FitText aria-hidden variant="body2Regular" style={[styles.text, styles.copy]}>{`${text} `}</FitText>
          <FitInput
            multiline
            placeholder={placeholder}
            value={text}
            onChangeText={setText}
            style={[styles.text, styles.field]}
          />
        </View>
        {message !== "" && (
          <RoundButton label="Send message" disabled={disabled} onPress={send}>
            <SendIcon />
          </RoundButton>
        )}
        {message === "" && onMicPress && (
          <RoundButton label="Voice input" onPress={() => onMicPress()}>
            <MicIcon />
          </RoundButton>
        )}
      </Row>
      <Caption align="center">Ruvi is AI and can make mistakes.</Caption>
    </Footer>
  );
}

function RoundButton({ children, ...props }: TouchableProps) {
  return (
    <Touchable {...props} style={props.disabled && styles.locked}>
      <Disc size={HEIGHT} color={background.primary.default}>
        {children}
      </Disc>
    </Touchable>
  );
}

/**
 * `text` is shared by the copy and the field, so both wrap at the same places; if their padding or
 * type differed, the box would get the wrong height. It grows with the copy from 43 up to 120.
 */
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
