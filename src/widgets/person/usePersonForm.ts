import { useState } from "react";

import {
  BLANK_PERSON,
  errorsOf,
  type Person,
  type PersonErrors,
  type PersonField,
  type PersonFilters,
  type PersonRules,
} from "./person";

/** The values and messages of a form about a person. `initial` is read when the form opens and when it is reset. */
export function usePersonForm(initial: Partial<Person>, rules: PersonRules, filters: PersonFilters = {}) {
  const opening = { ...BLANK_PERSON, ...initial };
  const [person, setPerson] = useState(opening);
  const [errors, setErrors] = useState<PersonErrors>({});

  return {
    person,
    errors,
    /** Changing a field takes back its message. */
    set: <Field extends PersonField>(field: Field, value: Person[Field]) => {
      setPerson((current) => ({ ...current, [field]: filters[field]?.(value) ?? value }));
      setErrors((current) => ({ ...current, [field]: undefined }));
    },
    /** Shows the message of every wrong field, and tells whether there is none. */
    validate: () => {
      const found = errorsOf(person, rules);
      setErrors(found);
      return !Object.values(found).some(Boolean);
    },
    reset: () => {
      setPerson(opening);
      setErrors({});
    },
  };
}

export type PersonFormState = ReturnType<typeof usePersonForm>;
