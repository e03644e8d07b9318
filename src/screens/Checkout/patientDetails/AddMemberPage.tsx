/*
 * Draws the form for a new family member, while the `NewMember` it is given holds the values and
 * does the submitting. What it decides itself is which errors show during typing: a name is
 * checked as soon as there is one, and an empty name shows only the error the form already holds.
 */
import { StyleSheet } from "react-native";

import { Button } from "@/components/buttons/Button";
import { PHONE_ERROR } from "@/services/texts/messages";
import { ClassicPersonForm } from "@/widgets/person/ClassicPersonForm";
import { personRules } from "@/widgets/person/person";

import { classic } from "../ClassicCard";
import { hasSpecialChar, isAcceptable, readTypedPhone } from "./newMemberPhone";
import type { NewMember } from "./useNewMember";

export function AddMemberPage({ form, provider, setProvider, changePhone, submit, adding }: NewMember) {
  const { person, errors } = form;
  // Flags a number early only when further typing can't mend it: "30012" passes quietly as
  // unfinished, while an eleventh character on an unacceptable number shows the error.
  const isPastMending = hasSpecialChar(person.number) || (person.number.length > 10 && !isAcceptable(person));

  return (
    <>
      <ClassicPersonForm
        form={form}
        nameField={{ error: person.name ? personRules.name(person) : errors.name }}
        phoneField={{
          error: errors.number ?? (isPastMending ? PHONE_ERROR : undefined),
          providerError: readTypedPhone(person).error,
          renderNetworkProviderList: person.number.length > 3,
          provider,
          onChangeProvider: setProvider,
          onChangeText: (number) => changePhone({ number }),
          callingCode: (callingCode) => changePhone({ callingCode }),
        }}
      />
      <Button loading={adding} onPress={submit} style={[classic.button, styles.button]} textStyle={classic.buttonText}>
        Add Family Member
      </Button>
    </>
  );
}

const styles = StyleSheet.create({
  button: { marginTop: 24 },
});
