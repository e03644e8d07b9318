/*
 * Holds the building blocks of the app feedback forms: a title bar with a cancel action, two text
 * areas and a submit bar. They keep no state, so values and handlers come from the screen that
 * uses them. Both text areas spread the caller's props last, which lets a caller override the
 * default height, placeholder or limit of 500 characters.
 */
import { StyleSheet, View } from "react-native";

import { Button } from "@/components/buttons/Button";
import { TextArea, type TextAreaProps } from "@/components/fields/TextArea";
import { TitleBar } from "@/components/layout/TitleBar";
import { CustomFontTextView } from "@/components/text/CustomFontTextView";
import { Touchable } from "@foundation/press/Touchable";

import { SubmitBar } from "../SubmitBar";

type HeaderProps = { centeredText: string; rightText: string; onCancelPress: () => void };

export const HeaderWithCancelButton = ({ centeredText, rightText, onCancelPress }: HeaderProps) => (
  <TitleBar
    title={centeredText}
    titleStyle={styles.title}
    actions={
      <Touchable onPress={onCancelPress} style={styles.cancel}>
        <CustomFontTextView variant="note">{rightText}</CustomFontTextView>
      </Touchable>
    }
  />
);

/** The details of an issue, of any length. */
export const FeedbackTextArea = ({ heading, ...input }: TextAreaProps) => (
  <View>
    {heading}
    <TextArea placeholder="Write your feedback here...." height={144} {...input} />
  </View>
);

/** The text of a suggestion. */
export const TextInputArea = ({ heading, ...input }: TextAreaProps & { heading: string }) => (
  <TextArea
    aria-label={heading}
    heading={<CustomFontTextView variant="strong">{heading}</CustomFontTextView>}
    height={163}
    maxLength={500}
    {...input}
  />
);

/**
 * The caller decides through disable when sending is allowed, because nothing is checked here.
 */
export const StickyViewWithButton = ({ disable, onButtonPress }: { disable: boolean; onButtonPress: () => void }) => (
  <SubmitBar promise="Heliva keeps your feedback private">
    <Button look="primary" size="large" commits disabled={disable} onPress={onButtonPress}>
      Submit
    </Button>
  </SubmitBar>
);

/**
 * The absolute position takes the cancel action out of the row's layout, so its width does not
 * push the centred title aside.
 */
const styles = StyleSheet.create({
  title: { textAlign: "center" },
  cancel: { position: "absolute", right: 16 },
});
