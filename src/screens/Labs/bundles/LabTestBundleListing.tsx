import { Screen } from "@/components/layout/Screen";
import { CustomFontTextView } from "@/components/text/CustomFontTextView";

import { labStyles } from "../parts/labStyles";

/** Nothing leads here. */
export function LabTestBundleListing() {
  return (
    <Screen edges={["bottom"]} contentStyle={labStyles.page}>
      <CustomFontTextView variant="text">LabTestBundleListing</CustomFontTextView>
    </Screen>
  );
}
