import { recordingOf } from "@/article/model/embeddedRecords";
import type { Audio } from "@/content/model/article/Embedded";
import { PodcastCell } from "@/media/components/PodcastCell/PodcastCell";
import { MireloFrame } from "./MireloFrame";

export const MireloAudioParagraph = ({ audio }: { audio: Audio }) => (
  <MireloFrame>
    <PodcastCell podcast={recordingOf(audio)} isInteractive />
  </MireloFrame>
);
