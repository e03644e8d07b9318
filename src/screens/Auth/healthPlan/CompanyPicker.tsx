/*
 * Lets the user pick a company from a list that unfolds under a form field. `CompanyPicker` keeps
 * only whether the list is open; the companies, the choice and the loading state belong to the
 * parent and pass through to `CompanyList`. A tap on an option goes up through `choose` to the
 * parent, and the choice comes back down as `chosen`.
 */
import Check from "lucide-react-native/icons/check";
import ChevronDown from "lucide-react-native/icons/chevron-down";
import ChevronUp from "lucide-react-native/icons/chevron-up";
import { useState, type ReactNode } from "react";
import { ScrollView, StyleSheet, View } from "react-native";

import { Loader } from "@/components/feedback/Loader";
import { LoadFailure } from "@/components/feedback/LoadFailure";
import { FieldLabel } from "@/components/fields/FieldLabel";
import { formField } from "@/components/fields/formField";
import { AppText } from "@/components/text/AppText";
import { Colors } from "@/components/tokens/Colors";
import { overlays } from "@/components/tokens/overlays";
import { windowHeight } from "@/components/tokens/windowMetrics";
import { isSameId } from "@/model/flags";
import type { HealthPlanCompany } from "@/model/healthPlan";
import { Touchable } from "@foundation/press/Touchable";

type ListProps = {
  companies: readonly HealthPlanCompany[];
  chosen?: HealthPlanCompany;
  loading: boolean;
  error: unknown;
  onRetry: () => void;
  onChoose: (company: HealthPlanCompany) => void;
};

const { gray, primary } = Colors.content;

/** A drop-down that starts unfolded. Its list lies over `children`, the fields below it. */
export function CompanyPicker({ children, onChoose, ...list }: ListProps & { children: ReactNode }) {
  const [open, setOpen] = useState(true);
  const { chosen } = list;
  const Chevron = open ? ChevronUp : ChevronDown;

  // Folds the list after any choice, including a second tap on the company already chosen, which
  // is reported to the parent again.
  function choose(company: HealthPlanCompany) {
    onChoose(company);
    setOpen(false);
  }

  // The fields stay mounted beneath the open list, so they keep their state. They come before the
  // list in the tree, which is why it is painted over them.
  return (
    <>
      <FieldLabel label="Company" required />
      <Touchable
        label={chosen ? `Select Company, ${chosen.label}` : "Select Company"}
        aria-expanded={open}
        onPress={() => setOpen(!open)}
        style={[formField.box, styles.row, chosen && formField.filled]}
      >
        <AppText color={gray.secondary} numberOfLines={1} style={styles.fill}>
          {chosen?.label ?? "Select Company"}
        </AppText>
        <Chevron size={18} color={gray.tertiary} />
      </Touchable>
      <View style={styles.below}>
        {children}
        {open && (
          <View style={styles.list}>
            <CompanyList {...list} onChoose={choose} />
          </View>
        )}
      </View>
    </>
  );
}

function CompanyList({ companies, chosen, loading, error, onRetry, onChoose }: ListProps) {
  // A failure hides even companies that are already there. During a retry `loading` puts the old
  // error aside, so the loader or the existing list shows instead.
  if (error && !loading) return <LoadFailure compact error={error} onRetry={onRetry} />;
  // Without companies, `loading` decides between the loader and the note that there is nothing.
  // With companies, the list stays visible while loading.
  if (companies.length === 0) {
    return (
      <View style={styles.empty}>
        {loading ? (
          <Loader color={primary.default} />
        ) : (
          <AppText color={gray.secondary}>There is nothing to show</AppText>
        )}
      </View>
    );
  }

  // `nestedScrollEnabled` lets the list scroll on Android when it lies within another scroll view.
  // "handled" makes the first tap choose a company even while the keyboard is open.
  return (
    <ScrollView role="radiogroup" aria-label="Companies" nestedScrollEnabled keyboardShouldPersistTaps="handled">
      {companies.map((company) => {
        // Compared by id, not by object, so the mark stays when the companies are loaded again as
        // new objects.
        const isChosen = isSameId(company.id, chosen?.id);
        return (
          <Touchable
            key={company.id}
            role="radio"
            checked={isChosen}
            exactTouchArea
            onPress={() => onChoose(company)}
            style={[styles.row, styles.option, isChosen && styles.chosen]}
          >
            <AppText style={styles.fill}>{company.label}</AppText>
            {isChosen && <Check size={18} color={primary.default} />}
          </Touchable>
        );
      })}
    </ScrollView>
  );
}

/**
 * The list is positioned absolutely and adds no height to `below`, so opening it does not move the
 * fields. It is capped at 45% of the window height, for example 360 of 800 points, and scrolls
 * beyond that.
 */
const styles = StyleSheet.create({
  fill: { flex: 1 },
  row: { flexDirection: "row", alignItems: "center" },
  below: { flexGrow: 1 },
  list: {
    position: "absolute",
    top: 4,
    left: 0,
    right: 0,
    maxHeight: windowHeight * 0.45,
    overflow: "hidden",
    borderRadius: 8,
    backgroundColor: Colors.background.additional.white,
    boxShadow: overlays.barShadow,
  },
  option: { minHeight: 44, paddingHorizontal: 12 },
  chosen: { backgroundColor: Colors.background.primary.light },
  empty: { height: 64, alignItems: "center", justifyContent: "center" },
});
