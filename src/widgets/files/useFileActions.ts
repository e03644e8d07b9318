/*
 * Gives a file viewer its download and share actions, with flags that keep its buttons busy. A
 * file with `keepsCopy` is copied to the cache ahead of time and shared from there, while any
 * other is fetched for sharing on demand. Loading that early copy counts as busy for both actions.
 */
import { showToast } from "@/components/feedback/toasts";
import type { DownloadChannel } from "@/services/files/downloadNotification";
import { type RemoteFile, copyToCache, saveRemoteFile, shareRemoteFile } from "@/services/files/remoteFiles";
import { useAction } from "@foundation/loading/useAction";
import { useLoad } from "@foundation/loading/useLoad";
import { log } from "@platform/log";
import { shareFile } from "@platform/sharing";

export interface FileActionTexts {
  /** Where a download is announced. */
  channel: DownloadChannel;
  subject: string;
  saved?: string;
  notShared?: string;
}

const NOT_SAVED = "Failed to download file";

/**
 * Takes the texts when an action is set up and returns the handler that receives the failure
 * later.
 */
const tellFailure = (logAs: string, text: string) => (failure: unknown) => {
  log.error(logAs, failure);
  showToast("error", text);
};

/** Downloading and sharing, one at a time. The outcome is told even if the viewer has been closed meanwhile. */
export function useFileActions(file: RemoteFile | undefined, texts: FileActionTexts, { thenDiscard = false } = {}) {
  const { subject, saved, notShared = "Failed to prepare file for sharing" } = texts;
  const copy = useLoad(async () => file && copyToCache(file), [file?.url], { enabled: file?.keepsCopy ?? false });

  async function share(shown: RemoteFile) {
    if (!shown.keepsCopy) return shareRemoteFile(shown, subject, { thenDiscard });
    // The early copy may have given nothing, for instance after a failure. Copying is then tried
    // again here, so that a second failure is told as one of sharing.
    return shareFile({ path: copy.data ?? (await copyToCache(shown)), mime: shown.kind.mime, subject });
  }

  const saving = useAction(saveRemoteFile, {
    outlivesScreen: true,
    // Without a `saved` text, a finished download stays silent.
    onSuccess: () => saved && showToast("success", saved),
    onError: tellFailure("Error downloading file:", NOT_SAVED),
  });
  const sharing = useAction(share, { outlivesScreen: true, onError: tellFailure("Error sharing file:", notShared) });

  return {
    saving: saving.busy || copy.loading,
    sharing: sharing.busy || copy.loading,
    busy: saving.busy || sharing.busy || copy.loading,
    // Without a file no action starts, and the usual failure text is shown at once.
    download: () => (file ? saving.run(file, texts.channel) : showToast("error", NOT_SAVED)),
    share: () => (file ? sharing.run(file) : showToast("error", notShared)),
  };
}
