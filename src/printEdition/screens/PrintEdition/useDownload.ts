import { useEffect, useState } from "react";
import { EventStatus, epaper } from "@/platform/vendors/epaper";
import type { TwipePublication } from "../../model/printEdition";

/** Returns whether an edition is stored on the device, and the progress of its download. */
export function useDownload({ id, contentPackageId }: TwipePublication) {
  const [isStored, setStored] = useState(false);
  const [progress, setProgress] = useState<number>();
  const isDownloading = progress !== undefined;

  // biome-ignore lint/correctness/useExhaustiveDependencies: Recheck storage after a download.
  useEffect(() => {
    if (!contentPackageId || !id) return;
    epaper.isPublicationDownloaded(contentPackageId, id).then(setStored, () => undefined);
  }, [contentPackageId, id, isDownloading]);

  useEffect(() => {
    const isOwn = (event: { publicationId: number }) => String(event.publicationId) === String(id);
    const registrations = [
      // The progress listener also reports a newspaper download that started before this component
      // mounted.
      epaper.addDownloadProgressListener((event) => {
        if (!isOwn(event)) return;
        const isWhole = event.progress === 1;
        if (isWhole || event.progress === undefined) setStored(isWhole);
        setProgress(isWhole ? undefined : event.progress);
      }),
      epaper.addDownloadPublicationListener((event) => {
        if (isOwn(event) && event.status === EventStatus.FAILED) setProgress(undefined);
      }),
    ];
    return () => registrations.forEach(epaper.removeReplicaEventListener);
  }, [id]);

  return { isStored, progress, expect: () => setProgress(0) };
}
