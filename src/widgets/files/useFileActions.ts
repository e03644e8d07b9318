import { HVBaseComponent } from "@/components/HVBaseComponent";
import { type RemoteFile, saveRemoteFile, shareRemoteFile } from "@/services/files/remoteFiles";
import { useAction } from "@foundation/loading/useAction";

export interface FileActionTexts {
  /** The name of the channel on which a download is announced. */
  channel: string;
  subject: string;
  saved?: string;
  notSaved?: string;
  notShared?: string;
}

/** Downloading and sharing, one at a time. */
export function useFileActions(file: RemoteFile | undefined, texts: FileActionTexts) {
  const { saved, notSaved = "Failed to download file", notShared = "Failed to prepare file for sharing" } = texts;
  const saving = useAction(saveRemoteFile, {
    onSuccess: () => saved && HVBaseComponent.renderSuccessToast(saved),
    onError: () => HVBaseComponent.renderErrorToast(notSaved),
  });
  const sharing = useAction(shareRemoteFile, { onError: () => HVBaseComponent.renderErrorToast(notShared) });

  return {
    saving: saving.busy,
    sharing: sharing.busy,
    busy: saving.busy || sharing.busy,
    download: () => (file ? saving.run(file, texts.channel) : HVBaseComponent.renderErrorToast(notSaved)),
    share: () => (file ? sharing.run(file, texts.subject) : HVBaseComponent.renderErrorToast(notShared)),
  };
}
