/*
 * Converts a video from the server's JSON in a single step. Texts are copied under their own
 * names, and the id, the display date and the series are derived from other fields.
 */
import { copyTexts } from "@/core/mapping/copyTexts";
import { Mapper } from "@/core/mapping/Mapper";
import { transformOptional } from "@/core/mapping/optional";
import { copyDeepProperty } from "@/core/mapping/properties";
import { toFigure } from "@/core/mapping/toFigure";
import { toFlag } from "@/core/mapping/toFlag";
import { toText } from "@/core/mapping/toText";
import { extractIdFromUrn } from "@/core/mapping/urn";
import { formatDateTime } from "@/design/formats/dates";
import type { Video } from "./Video";

const textKeys = [
  "urn",
  "agency",
  "playbackId",
  "playbackUrl",
  "title",
  "animatedGifUrl",
  "ctaUrl",
  "thumbnailUrl",
  "deeplinkUrl",
] as const;

/**
 * The date is formatted relative to the moment of mapping, so the text does not change while the
 * object is kept. `series` is set even if both of its fields are undefined.
 */
export const VideoMapper = new Mapper<Video>("VideoMapper", (json) => ({
  ...copyTexts(json, [], textKeys),
  duration: toFigure(json.duration),
  isSponsoredContent: toFlag(json.isSponsoredContent),
  videoId: String(extractIdFromUrn(toText(json.urn))),
  createdAt: transformOptional(toText(json.createdAt), (time) => formatDateTime(time, new Date())),
  series: {
    urn: toText(copyDeepProperty(json, ["series", "urn"])),
    name: toText(copyDeepProperty(json, ["series", "name"])),
  },
}));
