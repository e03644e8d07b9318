import type { ComponentProps } from "react";

import { BlockingLoader } from "@/components/feedback/BlockingLoader";
import { Sheet } from "@/components/sheets/Sheet";
import { useAction } from "@foundation/loading/useAction";
import type { PickedFile } from "@platform/pickers/types";

import { FileSources } from "./FileSources";
import { useFilePicker } from "./useFilePicker";

type Props = Omit<ComponentProps<typeof FileSources>, "onChoose"> & {
  visible: boolean;
  label: string;
  onClose: () => void;
  /** Names a photo from the camera. */
  nameShot?: (shot: PickedFile) => string;
  /** Called without files when the user has cancelled. */
  onPicked: (files: PickedFile[]) => void;
};

/** Picks files for the form beneath. It can't be closed while they are read, so that the form never goes on without them. */
export function FilePickerSheet({ visible, label, onClose, nameShot, onPicked, ...sources }: Props) {
  const { pick, dialog } = useFilePicker({ nameShot });
  const picking = useAction(pick, { onSuccess: onPicked });

  return (
    <>
      <Sheet visible={visible} label={label} handle dismissible={!picking.busy} onClose={onClose}>
        <FileSources {...sources} onChoose={picking.run} />
        {picking.busy && <BlockingLoader text="Please wait" />}
      </Sheet>
      {dialog}
    </>
  );
}
