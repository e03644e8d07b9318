/*
 * Lays out the page that the patient sees before the call, and passes the loaded consultation and
 * the permissions down to its parts. Joining is left to the caller: the choice of camera and
 * microphone travels up from `SetupMedia` through `onJoin`, and `isJoining` comes back down.
 * Records take a path of their own, from the section's add button to the sheet of sources and on
 * to the upload screen.
 */
import { useNavigation } from "@react-navigation/native";
import { type ReactNode, useState } from "react";
import { ScrollView, StyleSheet } from "react-native";

import { Screen } from "@/components/layout/Screen";
import { TitleBar } from "@/components/layout/TitleBar";
import { Sheet } from "@/components/sheets/Sheet";
import { MedicalRecord } from "@/widgets/records/MedicalRecord";

import type { Media } from "../call/roomState";
import { useRecordUpload } from "../useRecordUpload";
import type { InfoLoad } from "../useVideoConsultationInfo";
import type { CallPermissions } from "../useVideoConsultationPermissions";
import { WhatsAppHelp } from "../WhatsAppHelp";
import { PermissionWrapper } from "./PermissionSetup";
import { SetupMedia } from "./SetupMedia";

type Props = {
  info: InfoLoad;
  permissions: CallPermissions;
  /**
   * Set when the upload screen returns with success; `useRecordUpload` clears the route parameter
   * again after handling it.
   */
  uploadSuccess: boolean | undefined;
  isJoining: boolean;
  onJoin: (choice: Media) => void;
};

/**
 * When there is no screen to go back to, the title bar gets no `onBack` handler.
 */
function ConsultationHeader() {
  const navigation = useNavigation();
  return (
    <TitleBar title="Video Consultation" onBack={navigation.canGoBack() ? () => navigation.goBack() : undefined} />
  );
}

function SetupConsultationWrapper({ children }: { children: ReactNode }) {
  return <Screen header={<ConsultationHeader />}>{children}</Screen>;
}

/** Before the call: check the camera and the microphone, share records, and join. */
export function SetupConsultation({ info, permissions, uploadSuccess, isJoining, onJoin }: Props) {
  const [isChoosingSource, setChoosingSource] = useState(false);
  // No `onUploaded` is passed, so a successful return only resets the parameter.
  const upload = useRecordUpload(info.data, uploadSuccess);

  return (
    <SetupConsultationWrapper>
      <ScrollView contentContainerStyle={styles.page}>
        <SetupMedia info={info} permissions={permissions} isJoining={isJoining} onStartConsultation={onJoin} />
        {info.data && (
          <MedicalRecord.RecordSection
            selectedTabId="USER"
            consultationInfo={info.data}
            onAddMedicalRecord={() => setChoosingSource(true)}
          />
        )}
      </ScrollView>
      <WhatsAppHelp number={info.data?.vc_whatsapp_number} bottom={16} />
      <Sheet label="Upload Medical Records" visible={isChoosingSource} onClose={() => setChoosingSource(false)}>
        <MedicalRecord.UploadCategoryItems
          listingTitle="Upload Medical Records"
          onPress={({ id }) => {
            // The sheet is closed before the navigation, since this screen keeps its state
            // underneath and would still have it open on return.
            setChoosingSource(false);
            upload(id);
          }}
        />
      </Sheet>
      <PermissionWrapper permissions={permissions} />
    </SetupConsultationWrapper>
  );
}

const styles = StyleSheet.create({ page: { gap: 24, padding: 16, paddingTop: 32, paddingBottom: 84 } });
