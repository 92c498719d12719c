import type { Drawing } from "../illustrations/drawing";
import { Illustrations } from "../illustrations/illustrations";
import { Plate, Plates } from "./Plate";
import { Section } from "./Section";

/**
 * The design gallery shows illustrations on grey, so that both white and black ones are visible.
 */
const STAGE = "#8a9199";
const HEIGHT = 140;

type Entry = readonly [name: string, drawing: Drawing];

const drawings: Entry[] = Object.entries(Illustrations).flatMap(([name, entry]) =>
  typeof entry === "function" ? [[name, entry] as const] : Object.entries(entry),
);

export function DrawingChapter({ number }: { number: number }) {
  return (
    <Section
      number={number}
      title="Drawings"
      intro="Drawn for this app. Waves and strips frame the weekend's long reads; the brand and the device choose among them."
    >
      <Plates>
        {drawings.map(([name, Artwork]) => (
          <Plate key={name} name={name} style={{ alignItems: "center", backgroundColor: STAGE }}>
            <Artwork width="100%" height={HEIGHT} preserveAspectRatio="xMidYMid meet" />
          </Plate>
        ))}
      </Plates>
    </Section>
  );
}
