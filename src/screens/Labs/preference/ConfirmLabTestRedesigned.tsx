import { ScrollView, View } from "react-native";

import { Button } from "@/components/buttons/Button";
import { Outcome } from "@/components/feedback/Outcome";
import { FooterBar } from "@/components/layout/FooterBar";
import { PanelScreen } from "@/components/layout/PanelScreen";
import type { ScreenProps } from "@/navigation/routeParams";
import { useOpeningCount } from "@foundation/screen/useOpeningCount";

import { useLabSwitches } from "../cart/useLabSwitches";
import { CommitButton } from "../parts/CommitButton";
import { LabLogo, LabName } from "../parts/LabLogo";
import { labStyles } from "../parts/labStyles";
import { RetryNotice } from "../parts/RetryNotice";
import { ConfirmLabTestSkeleton } from "../parts/skeletons";
import { Stepper } from "../parts/Stepper";
import { AttachPrescriptionCard } from "./AttachPrescriptionCard";
import { LabSummaryCard } from "./LabSummaryCard";
import { PatientSection } from "./PatientSection";
import { PreferencesCard } from "./PreferencesCard";
import { useConfirmLabTest } from "./useConfirmLabTest";

type Props = ScreenProps<"ConfirmLabTestRedesigned">;

/**
 * The checkout's second step. With a prescription in place of a cart, it is the only one. A link may have led from here to
 * another lab, whose order then comes back to this screen: it must not inherit the patient and the files.
 */
export function ConfirmLabTestRedesigned(screen: Props) {
  const { params } = screen.route;
  const openings = useOpeningCount(params);
  const switches = useLabSwitches();
  // A prescription stays with the lab that it was opened for.
  return <Preference key={params.isUploadPrescription ? openings : `${openings}-${switches}`} {...screen} />;
}

function Preference({ navigation, route: { params } }: Props) {
  const byPrescription = Boolean(params.isUploadPrescription);
  const form = useConfirmLabTest(navigation, byPrescription);
  const { cart, choice, quickBooking } = form;
  const isEmpty = !byPrescription && cart.items.length === 0;

  function renderBody() {
    if (choice.patients.loading) return <ConfirmLabTestSkeleton />;
    if (isEmpty) return <NoTestsSelected onBack={navigation.goBack} />;
    if (!choice.patients.data)
      return (
        <RetryNotice
          error={choice.patients.error}
          title="Could not load your profile"
          onRetry={choice.patients.reload}
        />
      );

    const attachments = (
      <AttachPrescriptionCard required={byPrescription} files={form.files} onChange={form.setFiles} />
    );
    return (
      <>
        {byPrescription ? attachments : <LabSummaryCard cart={cart} />}
        <PreferencesCard
          lab={cart.lab}
          serviceMode={form.serviceMode}
          patientTarget={choice.target}
          onServiceModeChange={form.setServiceMode}
          onPatientTargetChange={choice.setTarget}
        />
        <PatientSection choice={choice} />
        {!byPrescription && attachments}
      </>
    );
  }

  const footer = !isEmpty && (
    <FooterBar>
      <View style={labStyles.stack}>
        {byPrescription && cart.lab?.name ? <LabName name={cart.lab.name} uri={cart.lab.profile_image_url} /> : null}
        <CommitButton busy={quickBooking.busy} disabled={!form.canProceed} onPress={form.handleProceed}>
          {byPrescription ? "Quick Booking Now" : "Proceed"}
        </CommitButton>
      </View>
    </FooterBar>
  );

  return (
    <PanelScreen
      title={byPrescription ? "Upload Prescription" : "Lab Test"}
      backLabel="Go back"
      onBack={navigation.goBack}
      footer={footer}
    >
      <ScrollView>
        {!byPrescription && <Stepper current="preference" />}
        <View style={labStyles.page}>{renderBody()}</View>
      </ScrollView>
      {quickBooking.sheet}
    </PanelScreen>
  );
}

function NoTestsSelected({ onBack }: { onBack: () => void }) {
  return (
    <Outcome
      icon={<LabLogo size={72} />}
      title="No tests selected"
      description="Pick at least one lab test to continue."
    >
      <Button look="secondary" size="medium" onPress={onBack}>
        Back to tests
      </Button>
    </Outcome>
  );
}
