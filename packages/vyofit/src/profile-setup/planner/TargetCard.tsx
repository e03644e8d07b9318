import { useState } from "react";

import { Touchable } from "@foundation/press/Touchable";

import { content } from "../../shared-core/tokens/FitColors";
import { FitText, Strong } from "../../shared-core/ui/FitText";
import { FitEditIcon } from "../../shared-core/ui/icons";
import { Card, Row } from "../../shared-core/ui/layout";
import { ChipGrid } from "./ChipGrid";
import { EditWeightSheet } from "./EditWeightSheet";
import type { PlanProps } from "./useProfileSetupLoseWeight";

export function TargetCard({ plan }: PlanProps) {
  const [isEditingWeight, setEditingWeight] = useState(false);
  const { standardPills, customTargetValue: custom, currentWeightKg } = plan;
  const pills = custom === undefined || standardPills.includes(custom) ? standardPills : [...standardPills, custom];

  function saveWeight(kg: number) {
    plan.handleSaveWeight(kg);
    setEditingWeight(false);
  }

  return (
    <Card>
      <Row spread>
        <FitText variant="body2SemiBold">Target Weight</FitText>
        <Touchable onPress={() => setEditingWeight(true)}>
          <Row gap={6}>
            <FitText>
              Current: <Strong>{currentWeightKg}kg</Strong>
            </FitText>
            <FitEditIcon size={16} color={content.primary.default} />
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
        isVisible={isEditingWeight}
        currentWeightKg={currentWeightKg}
        onClose={() => setEditingWeight(false)}
        onSave={saveWeight}
      />
    </Card>
  );
}
