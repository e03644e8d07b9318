/*
 * Shows a one-time code as a row of cells while a single transparent input does the real typing.
 * The parent owns the digits: typing and taps on cells both report a new string through onChange,
 * and the cells are drawn from what comes back. Focus follows the count of digits, so the input
 * lets go when the code is complete.
 */
import { useEffect, useRef } from "react";
import { Pressable, StyleSheet, View, type TextInput } from "react-native";

import { BareInput } from "@/components/fields/BareInput";
import { openKeyboard } from "@/components/fields/openKeyboard";
import { useFieldFocus } from "@/components/fields/useFieldFocus";
import { AppText } from "@/components/text/AppText";
import { Colors } from "@/components/tokens/Colors";
import { overlays } from "@/components/tokens/overlays";
import { digitsOf } from "@/services/texts/text";

import { codeLength } from "./codes";

type Props = { digits: string; isViaCall: boolean; onChange: (digits: string) => void };

/** One cell for each digit of the code. An unseen input behind them takes the typing. */
export function OTPView({ digits, isViaCall, onChange }: Props) {
  const input = useRef<TextInput>(null);
  const [focused, focusHandlers] = useFieldFocus();
  // Four cells for a code by call, six for one by SMS.
  const length = codeLength(isViaCall);
  const isFull = digits.length === length;

  // Length is a dependency as well because a switch from SMS to call can leave isFull false both
  // times, and the input should still take focus for the new code.
  useEffect(() => {
    if (isFull) input.current?.blur();
    else input.current?.focus();
  }, [isFull, length]);

  // Cuts the text to the number of cells, so "4829137" becomes "482913" for an SMS code. An
  // unchanged result is not reported, because the parent submits a full code each time it is told
  // of one.
  function type(text: string) {
    const typed = digitsOf(text).slice(0, length);
    if (typed !== digits) onChange(typed);
  }

  // Drops the tapped digit and those after it: tapping the third cell of "482913" leaves "48". At
  // least one cell is then empty, so a tap can never submit a code. Tapping an empty cell keeps
  // what was typed.
  function retypeFrom(position: number) {
    onChange(digits.slice(0, position));
    openKeyboard(input.current);
  }

  return (
    <View style={styles.row}>
      <BareInput
        {...focusHandlers}
        ref={input}
        aria-label="Verification code"
        autoFocus
        caretHidden
        keyboardType="number-pad"
        autoComplete="one-time-code"
        value={digits}
        onChangeText={type}
        style={[StyleSheet.absoluteFill, styles.input]}
      />
      {Array.from({ length }, (_, position) => {
        // The cursor sits in the first empty cell. With a full code, digits.length is past the
        // last position and no cell is marked.
        const isNext = focused && position === digits.length;
        return (
          <Pressable
            key={position}
            aria-hidden
            accessible={false}
            tabIndex={-1}
            onPress={() => retypeFrom(position)}
            style={[styles.cell, position < digits.length && styles.filled, isNext && styles.next]}
          >
            {isNext ? <View style={styles.cursor} /> : <AppText variant="h2Medium">{digits[position]}</AppText>}
          </Pressable>
        );
      })}
    </View>
  );
}

/**
 * The input fills the row behind the cells, which are drawn after it and so receive the taps.
 */
const styles = StyleSheet.create({
  row: { flexDirection: "row", justifyContent: "center", gap: 8, marginTop: 32 },
  input: { opacity: 0 },
  cell: {
    flex: 1,
    maxWidth: 52,
    height: 52,
    alignItems: "center",
    justifyContent: "center",
    borderWidth: 1,
    borderRadius: 8,
    borderColor: Colors.stroke.gray.default,
  },
  filled: { borderColor: Colors.stroke.gray.rest, backgroundColor: Colors.background.primary.light },
  next: { borderColor: Colors.stroke.primary.default, boxShadow: overlays.focusRing },
  cursor: { width: 2, height: 22, backgroundColor: Colors.background.primary.default },
});
