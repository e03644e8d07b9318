import { useState } from "react";

import { Touchable } from "@foundation/press/Touchable";

import { FitText, Strong } from "../../shared-core/ui/FitText";
import { FitEditIcon } from "../../shared-core/ui/icons";
import { Card, Row } from "../../shared-core/ui/layout";
import { ChipGrid } from "./ChipGrid";
import { EditWeightSheet } from "./EditWeightSheet";
import type { PlanProps } from "./useProfileSetupLoseWeight";

export function TargetCard({ plan }: PlanProps) {
  const [editWeightOpen, setEditWeightOpen] = useState(false);
  const { standardPills, customPillValue, currentWeightKg } = plan;
  const pills = customPillValue === undefined ? standardPills : [...standardPills, customPillValue];

  function saveWeight(kg: number) {
    plan.handleSaveWeight(kg);
    setEditWeightOpen(false);
  }

  return (
    <Card>
      <Row spread>
        <FitText variant="body2SemiBold">Target Weight</FitText>
        <Touchable onPress={() => setEditWeightOpen(true)}>
          <Row gap={6}>
            <FitText>
              Current: <Strong>{currentWeightKg}kg</Strong>
            </FitText>
            <FitEditIcon />
          </Row>
        </Touchable>
      </Row>
      <ChipGrid
        height={40}
        chips={pills.map((kg) => ({
          label: `${kg} kg`,
          selected: kg === plan.selTarget,
          onPress: () => plan.handleTargetSelect(kg),
        }))}
        entry={{ placeholder: "Enter target weight in kg", inputMode: "decimal", onSet: plan.handleCustomTargetSet }}
      />
      <EditWeightSheet
        isVisible={editWeightOpen}
        currentWeightKg={currentWeightKg}
        onClose={() => setEditWeightOpen(false)}
        onSave={saveWeight}
      />
    </Card>
  );
}
