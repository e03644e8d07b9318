/*
 * Frames a scrolling form with one submit button at its foot and lays a loader over it while
 * `busy` is true.
 */
import type { ReactNode } from "react";

import { BlockingLoader } from "@/components/feedback/BlockingLoader";
import { Screen } from "@/components/layout/Screen";
import { ClassicColors } from "@/components/tokens/ClassicColors";

import { ActionBar, ActionBarButton } from "../ActionBar";

/**
 * A `header` changes more than the top: the status bar turns blue with light content, and `edges`
 * is no longer limited to the bottom.
 */
type Props = { header?: ReactNode; button: string; onSubmit: () => void; busy: boolean; children: ReactNode };

/** The frame of every form about a record. */
export const RecordForm = ({ header, button, onSubmit, busy, children }: Props) => (
  <Screen
    scroll
    header={header}
    edges={header ? undefined : ["bottom"]}
    {...(header ? { statusBarColor: ClassicColors.app_blue, barStyle: "light-content" } : undefined)}
    overlay={busy && <BlockingLoader text="Please wait" />}
    footer={
      <ActionBar>
        <ActionBarButton commits onPress={onSubmit}>
          {button}
        </ActionBarButton>
      </ActionBar>
    }
  >
    {children}
  </Screen>
);
