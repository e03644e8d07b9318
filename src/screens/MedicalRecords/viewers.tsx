/*
 * Two screens that turn their route params into content for the shared FileViewer and go back when
 * it closes; neither keeps state of its own.
 */
import { GoBack } from "@/navigation/NavigationHelpers";
import type { ScreenProps } from "@/navigation/routeParams";
import { FileViewer } from "@/widgets/files/FileViewer";
import { pdfContent, picturesContent } from "@/widgets/records/viewers";

export const MedicalRecordImages = (screen: ScreenProps<"FullImageScreen">) => (
  <FileViewer {...picturesContent(screen.route.params)} onClose={() => GoBack(screen)} />
);

export const PdfSource = (screen: ScreenProps<"PdfViewer">) => (
  <FileViewer {...pdfContent(screen.route.params)} onClose={() => GoBack(screen)} />
);
