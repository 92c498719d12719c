import { Animated, Easing } from "react-native";
import { hasNativeDriver } from "@/platform/views/animation";

/** Slides a view between two vertical positions. It begins at `end`, the hidden one. */
export class SlideAnimation {
  private readonly slideValue: Animated.Value;

  constructor(private readonly options = { start: 0, end: 200, duration: 200 }) {
    this.slideValue = new Animated.Value(options.end);
  }

  /** Returns the animated value for a vertical translation. */
  readonly getSlide = (): Animated.Value => this.slideValue;
  readonly slideIn = (): void => this.slideTo(this.options.start);
  readonly slideOut = (): void => this.slideTo(this.options.end);

  private slideTo(toValue: number): void {
    Animated.timing(this.slideValue, {
      toValue,
      duration: this.options.duration,
      easing: Easing.linear,
      isInteraction: false,
      useNativeDriver: hasNativeDriver,
    }).start();
  }
}
