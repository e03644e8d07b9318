/*
 * Asks for the password of the account that belongs to the number from the previous step. The
 * number is shown in a locked field, and the password stays in this component until it is handed
 * to onSubmit. "Forgot password?" requests a one-time code, after which AuthScreen puts the code
 * view in place of this one.
 */
import { useState } from "react";
import { StyleSheet, View } from "react-native";

import { formField } from "@/components/fields/formField";
import { FormInput } from "@/components/fields/FormInput";
import { AppText } from "@/components/text/AppText";
import { Colors } from "@/components/tokens/Colors";
import { FIELD_NOT_EMPTY_ERROR } from "@/services/texts/messages";

import type { AuthScreenParams } from "../params";
import { SignInButton } from "../SignInButton";
import { TextLink } from "./TextLink";

type Props = { params: AuthScreenParams; onSubmit: (password: string) => void; onForgot: () => void };

export function PasswordView({ params, onSubmit, onForgot }: Props) {
  // Lost when the view is replaced, so a half-typed password does not outlive the switch to a
  // code.
  const [password, setPassword] = useState("");
  const [passwordError, setPasswordError] = useState("");

  // Clears the error with the first edit, so the message about an empty field does not stay beside
  // new text.
  function type(text: string) {
    setPassword(text);
    setPasswordError("");
  }

  // Serves both the button and the keyboard's submit key, so the two follow the same rule. Only an
  // empty password is stopped here; one made of spaces counts as filled and goes to the back end.
  function onLogin() {
    if (password) onSubmit(password);
    else setPasswordError(FIELD_NOT_EMPTY_ERROR);
  }

  return (
    <>
      <AppText role="heading" variant="body1SemiBold" align="center">
        Login to your Account
      </AppText>
      <AppText align="center" color={Colors.content.gray.secondary} style={styles.lead}>
        Enter your heliva account password to continue
      </AppText>
      <View style={styles.fields}>
        <FormInput
          label="Phone number"
          editable={false}
          value={params.countryCode + params.number}
          boxStyle={formField.locked}
        />
        <FormInput
          label="Password"
          placeholder="Enter password"
          secureTextEntry
          showSecureToggle
          autoFocus
          autoCapitalize="none"
          autoCorrect={false}
          autoComplete="current-password"
          value={password}
          error={passwordError}
          onChangeText={type}
          onSubmitEditing={onLogin}
        />
        <TextLink text="Forgot password?" onPress={onForgot} style={styles.forgot} />
      </View>
      <SignInButton
        text="Login"
        color={params.goSomeWhere === "Pharmacy" ? Colors.background.primary.secondary : undefined}
        onPress={onLogin}
      />
    </>
  );
}

const styles = StyleSheet.create({
  lead: { marginTop: 8 },
  fields: { gap: 16, marginTop: 32 },
  forgot: { alignSelf: "flex-end" },
});
