import { View } from "react-native";

import { AppText } from "@/components/text/AppText";

import { RecordSection } from "./RecordSection";
import { RecordViewer } from "./RecordViewer";
import { Tabs } from "./Tabs";
import { UploadCategoryItems } from "./UploadCategoryItems";

const Placeholder = () => (
  <View>
    <AppText>MedicalRecord</AppText>
  </View>
);

/** The views from which a screen composes the records of a consultation. Use its members. */
export const MedicalRecord = Object.assign(Placeholder, { RecordViewer, UploadCategoryItems, Tabs, RecordSection });
