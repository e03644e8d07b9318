/*
 * Shows the form for one family member and leaves filling, checking and saving it to
 * useMemberForm. The fields share one `form` object, so what is typed into them is what `submit`
 * validates and sends. A patient in the params makes it an edit, which in this layout changes only
 * the button's text. The same goBack serves the header and the hook, which calls it after a save.
 */
import { AnimatedPressable } from "@/components/animations/AnimatedPressable";
import { formField } from "@/components/fields/formField";
import { HVBaseComponent } from "@/components/HVBaseComponent";
import { Screen } from "@/components/layout/Screen";
import { GoBack } from "@/navigation/NavigationHelpers";
import type { ParamsOf, ScreenProps } from "@/navigation/routeParams";
import { AlertBanner } from "@/widgets/familyMember/AlertBanner";
import { BirthDateField, GenderField, NameField, PhoneField, RelationshipField } from "@/widgets/person/PersonFields";

import { BackToFamilyHeader } from "./BackToFamilyHeader";
import { useMemberForm } from "./useMemberForm";

/**
 * Reduces the navigation object to one goBack callback, the only navigation the form needs.
 */
export const AddNewProfileScreen = ({ navigation, route }: ScreenProps<"AddProfile">) => (
  <AddNewProfile params={route.params} goBack={() => GoBack({ navigation })} />
);

/** Adds a family member, or edits the one that the route carries. */
function AddNewProfile({ params, goBack }: { params: ParamsOf<"AddProfile">; goBack: () => void }) {
  const { form, submit, saving } = useMemberForm(params, goBack);

  return (
    <Screen
      scroll
      header={<BackToFamilyHeader onPress={goBack} />}
      overlay={HVBaseComponent.renderLoaderWithText("Please wait...", saving)}
      contentStyle={formField.form}
    >
      <NameField form={form} placeholder="Enter name" />
      <RelationshipField form={form} />
      <PhoneField form={form} />
      <BirthDateField form={form} />
      <GenderField form={form} />
      <AlertBanner text="We'll use this information for medical purposes" />
      <AnimatedPressable label={params.patient ? "Update" : "Add"} onPress={submit} />
    </Screen>
  );
}
