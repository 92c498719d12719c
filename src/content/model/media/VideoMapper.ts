import { Mapper } from "@/core/mapping/Mapper";
import {
  copyDeepProperty,
  copyObjectProperties,
  transformDeepProperty,
} from "@/core/mapping/properties";
import { extractIdFromUrn } from "@/core/mapping/urn";
import { formatDateTime } from "@/design/formats/dates";
import type { Video } from "./Video";

const copiedKeys = [
  "urn",
  "agency",
  "duration",
  "playbackId",
  "playbackUrl",
  "title",
  "animatedGifUrl",
  "ctaUrl",
  "isSponsoredContent",
  "thumbnailUrl",
  "deeplinkUrl",
] as const;

export const VideoMapper = new Mapper<Video>("VideoMapper", (json) => ({
  ...copyObjectProperties(json, [], copiedKeys),
  videoId: String(extractIdFromUrn((json.urn as string) ?? "")),
  createdAt: transformDeepProperty(json, "createdAt", formatDateTime),
  series: {
    urn: copyDeepProperty(json, ["series", "urn"]),
    name: copyDeepProperty(json, ["series", "name"]),
  },
}));
