/*
 * Draws the page on which a user picks a company and then fills in what that company asks for. All
 * data and actions come from a single `useHealthPlanForm` call, and the picker and fields get
 * theirs as props, so they show the same state. The fields mount inside the picker once a company
 * is chosen.
 */
import { useEffect, useRef } from "react";
import { Keyboard, ScrollView, StyleSheet } from "react-native";

import { FormHeader } from "@/components/layout/FormHeader";
import { PreviewLayout } from "@/components/layout/PreviewLayout";
import { AppText } from "@/components/text/AppText";
import { Colors } from "@/components/tokens/Colors";

import { CompanyPicker } from "./CompanyPicker";
import { ErrorBanner } from "./ErrorBanner";
import { MemberFields } from "./MemberFields";
import { useHealthPlanForm } from "./useHealthPlanForm";

/**
 * Kept at module level so that its identity is stable: a component created inside the form would
 * be a new type in each render, and React would remount it.
 */
const Header = () => <FormHeader title="Connect Health Plan" />;

/** Links the account to an employer's plan: the user picks the company and proves that they belong to it. */
export function ConnectHealthPlanForm() {
  const form = useHealthPlanForm();
  const { company, incomplete, loading } = form;
  const page = useRef<ScrollView>(null);

  useEffect(() => {
    // Fields scroll the page when focused and scroll it back on blur. On Android the back key can
    // hide the keyboard without a blur, so the page is also reset here.
    const subscription = Keyboard.addListener("keyboardDidHide", () => page.current?.scrollTo({ y: 0 }));
    return () => subscription.remove();
  }, []);

  // The button's colour follows `incomplete` alone: a complete form that is loading keeps the
  // ready colour although the button is disabled. With taps "handled", a company can be pressed
  // while the keyboard is open.
  return (
    <PreviewLayout
      Header={Header}
      backgroundColor={Colors.background.additional.white}
      bottomView
      bottomButtonText="Connect"
      onButtonPress={form.connect}
      buttonDisable={incomplete || loading}
      loading={loading}
      buttonStyle={incomplete ? styles.incomplete : styles.ready}
    >
      <ScrollView ref={page} contentContainerStyle={styles.page} keyboardShouldPersistTaps="handled">
        <AppText role="heading" variant="body1SemiBold">
          Sign-Up for health plan
        </AppText>
        <AppText color={Colors.content.gray.secondary} style={styles.lead}>
          {company
            ? `Provide details to connect ${form.phone} to insurance.`
            : "Please choose your company to continue."}
        </AppText>
        <CompanyPicker
          companies={form.companies}
          chosen={company}
          loading={loading}
          error={form.companiesError}
          onRetry={form.reloadCompanies}
          onChoose={form.choose}
        >
          {company && <MemberFields form={form} company={company} scrollTo={(y) => page.current?.scrollTo({ y })} />}
        </CompanyPicker>
      </ScrollView>
      {form.banner && <ErrorBanner banner={form.banner} onClose={form.closeBanner} />}
    </PreviewLayout>
  );
}

const styles = StyleSheet.create({
  page: { flexGrow: 1, paddingHorizontal: 16, paddingTop: 24, paddingBottom: 120 },
  lead: { marginTop: 8, marginBottom: 24 },
  incomplete: { backgroundColor: Colors.background.gray.disable },
  ready: { backgroundColor: Colors.background.primary.secondary },
});
