import { FormHeader } from "../layout/FormHeader";
import { FormInput } from "./FormInput";
import { FormPhoneInput } from "./FormPhoneInput";

/** The profile forms' kit under one name. A screen that needs only some of it imports those. @public */
export const Component = { Header: FormHeader, Input: FormInput, PhoneInput: FormPhoneInput };
