import type { Story } from "../../story.ts";
import { companies } from "./companies.ts";
import { culture } from "./culture.ts";
import { enterprise } from "./enterprise.ts";
import { finance } from "./finance.ts";
import { flashItems, heldItems } from "./flashes.ts";
import { innover } from "./innover.ts";
import { magazine } from "./magazine.ts";
import { markets } from "./markets.ts";
import { opinion } from "./opinion.ts";
import { politics } from "./politics.ts";
import { weekend } from "./weekend.ts";

export const stories: Story[] = [
  ...markets,
  ...companies,
  ...politics,
  ...opinion,
  ...enterprise,
  ...culture,
  ...finance,
  ...innover,
  ...weekend,
  ...magazine,
  ...flashItems,
  ...heldItems,
];
