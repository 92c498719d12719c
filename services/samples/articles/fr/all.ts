import type { Story } from "../../story.ts";
import { companies } from "./companies.ts";
import { markets } from "./markets.ts";
import { opinion } from "./opinion.ts";
import { politics } from "./politics.ts";

export const stories: Story[] = [...markets, ...companies, ...politics, ...opinion];
