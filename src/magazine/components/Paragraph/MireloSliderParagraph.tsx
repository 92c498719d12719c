import type { Slider } from "@/content/model/article/Embedded";
import { ImageSlider } from "../ImageSlider/ImageSlider";
import { MireloFrame } from "./MireloFrame";

export const MireloSliderParagraph = ({ slider }: { slider: Slider }) => (
  <MireloFrame isWide>
    <ImageSlider images={slider.images} />
  </MireloFrame>
);
