/*
 * Fills a profile step that has no data to show yet: grey shimmering shapes while it loads, or a
 * failure notice with a retry. Both stand inside the real ProfileSetupLayout, so the step number
 * and the way back keep working, while the disabled call to action keeps the user from moving on
 * without data.
 */
import type { ComponentProps } from "react";
import { StyleSheet } from "react-native";

import { Skeleton } from "@foundation/pulse/Skeleton";

import { FitLoadFailure } from "../shared-core/ui/FitLoadFailure";
import { Fill, Row, cardStyle } from "../shared-core/ui/layout";
import { ShimmerBar } from "./controls/ShimmerBar";
import { ProfileSetupLayout } from "./ProfileSetupLayout";

type Props = { currentStep: number; onBack: () => void };

/** A step whose data is loading. */
export function ProfileSetupSkeleton(props: Props) {
  return (
    <ProfileSetupLayout {...props} ctaDisabled>
      <Skeleton style={styles.bones}>
        <ShimmerBar width="60%" height={28} />
        <ShimmerBar width="85%" height={18} />
        {[1, 2, 3, 4].map((card) => (
          <Row key={card} style={cardStyle}>
            <Fill gap={8}>
              <ShimmerBar width="50%" height={16} />
              <ShimmerBar width="80%" height={12} />
            </Fill>
            <ShimmerBar width={24} height={24} radius={12} />
          </Row>
        ))}
      </Skeleton>
    </ProfileSetupLayout>
  );
}

/** A step whose data did not come. */
export function FailedStep({ error, message, onRetry, ...props }: Props & ComponentProps<typeof FitLoadFailure>) {
  // The three failure props are taken out beforehand, so the spread hands the layout only what is
  // left.
  return (
    <ProfileSetupLayout {...props} ctaDisabled>
      <FitLoadFailure error={error} message={message} onRetry={onRetry} />
    </ProfileSetupLayout>
  );
}

const styles = StyleSheet.create({
  bones: { gap: 12 },
});
