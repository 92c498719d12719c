import { type ReactNode, useState } from "react";
import {
  type StyleProp,
  StyleSheet,
  useWindowDimensions,
  View,
  type ViewStyle,
} from "react-native";
import { splitArrayIntoChunks } from "@/content/model/splitArrayIntoChunks";
import { useDeviceOrientation } from "@/design/hooks/useDeviceOrientation";
import { Metrics } from "@/design/metrics";
import { uniqueKeys } from "@/design/uniqueKeys";
import { ArticleBlockType } from "../../model/ArticleBlockType";
import { CardStrip } from "./CardStrip";
import { CarouselArrows } from "./CarouselArrows";
import { CarouselIndicator } from "./CarouselIndicator";
import { carouselLayout } from "./carouselLayout";
import { EdgeShading } from "./EdgeShading";

const { articleCard, baseMargin, screenWidth } = Metrics;

type CarouselProps<Item> = {
  /** The carousel's layout, as an `ArticleBlockType`. Other values give a row of article cards. */
  type?: string;
  data: readonly Item[];
  /** Renders a carousel slot, which holds one item or two stacked items. */
  renderItem: (slot: { item: Item | Item[]; index: number }) => ReactNode;
  /** The width of a card, to which some layouts add their own adjustment. */
  cardWidth?: number;
  /** The space between two cards. */
  spacing?: number;
  width?: number;
  /** The layout with large cards always has its arrows and indicators. */
  showArrows?: boolean;
  showIndicators?: boolean;
  /** Called after a swipe with the index of the carousel slot that is now the first. */
  onActiveIndexChange?: (index: number) => void;
  /** Called after a swipe with the carousel slots (card positions) that are now visible. */
  onVisibleCardsChanged?: (slots: (Item | Item[])[]) => void;
  style?: StyleProp<ViewStyle>;
};

const keyOf = (slot: { urn: string } | { urn: string }[]) =>
  Array.isArray(slot) ? slot.map(({ urn }) => urn).join("-") : slot.urn;

/** A horizontal row of cards that moves by one card per swipe. */
export function Carousel<Item extends { urn: string }>({
  type,
  data,
  renderItem,
  cardWidth: usualCardWidth = articleCard.width,
  spacing: usualSpacing = baseMargin,
  width = screenWidth,
  showArrows,
  showIndicators,
  onActiveIndexChange,
  onVisibleCardsChanged,
  style,
}: CarouselProps<Item>) {
  const windowWidth = useWindowDimensions().width;
  const isPortrait = useDeviceOrientation() === "portrait";
  const layout = carouselLayout(type, width, windowWidth, {
    cardWidth: usualCardWidth,
    spacing: usualSpacing,
  });
  const { cardWidth, spacing, cardsPerSlot, height, inset, paddingTop } = layout;
  const isLarge = type === ArticleBlockType.CAROUSEL_LARGE;

  const slots: readonly (Item | Item[])[] =
    cardsPerSlot === 1 ? data : splitArrayIntoChunks(data, cardsPerSlot);
  const keys = uniqueKeys(slots, keyOf);
  const last = slots.length - 1;

  // The carousel returns to the first card when its items change.
  const content = data.map(({ urn }) => urn).join();
  const [place, setPlace] = useState({ content, index: 0 });
  if (place.content !== content) setPlace({ content, index: 0 });
  const index = Math.min(place.index, last);
  const goTo = (next: number) => setPlace({ content, index: next });

  const handleActiveIndexChange = (next: number) => {
    onVisibleCardsChanged?.(slots.slice(next, next + Math.floor(width / cardWidth)));
    onActiveIndexChange?.(next);
    goTo(next);
  };

  const isShaded = layout.isShaded && isPortrait && slots.length > 1;
  return (
    <View style={[{ width }, !isLarge && styles.raised, style]}>
      <View>
        <CardStrip
          index={index}
          last={last}
          cardWidth={cardWidth}
          spacing={spacing}
          width={width}
          onPageChange={handleActiveIndexChange}
          style={{ height, paddingTop, paddingLeft: inset }}
          over={
            (isLarge || showArrows) && (
              <CarouselArrows
                activeIndex={index}
                totalItems={slots.length}
                onPrevPress={() => goTo(index - 1)}
                onNextPress={() => goTo(index + 1)}
              />
            )
          }
        >
          {slots.map((item, position) => (
            <View key={keys[position]} style={{ width: cardWidth, marginRight: spacing }}>
              {renderItem({ item, index: position })}
            </View>
          ))}
        </CardStrip>
        {isShaded && index > 0 && <EdgeShading edge="left" />}
        {isShaded && index < last && <EdgeShading edge="right" />}
      </View>
      {(isLarge || showIndicators) && (
        <CarouselIndicator activeIndex={index} totalItems={slots.length} />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  raised: { marginTop: -baseMargin, paddingTop: baseMargin },
});
