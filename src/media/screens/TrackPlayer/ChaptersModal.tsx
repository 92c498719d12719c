import { ScrollView, StyleSheet, View, type ViewStyle } from "react-native";
import type { PodcastChapter } from "@/content/model/media/Podcast";
import { Icon } from "@/design/components/Icon/Icon";
import { StyledText } from "@/design/components/StyledText/StyledText";
import { Metrics } from "@/design/metrics";
import { i18n } from "@/design/texts/i18n";
import { spoken } from "@/design/texts/spoken";
import { Colors } from "@/design/theme/colors";
import { FontClass } from "@/design/theme/FontClass";
import { Icons } from "@/design/theme/icons";
import { useTheme } from "@/design/theme/useTheme";
import { device } from "@/platform/system/device";
import { Sheet } from "@/platform/views/sheet";
import { Touchable } from "@/platform/views/touchable";
import { findChapter, startOfChapter } from "../../model/chapters";
import { useMediaProgress } from "../../useMediaProgress";

type ChaptersModalProps = {
  chapters: readonly PodcastChapter[];
  visible: boolean;
  onClose: () => void;
  /** Called with the start time, in seconds, of the podcast chapter that the reader pressed. */
  onChapterPress: (start: number) => void;
};

/** Lists the episode's chapters in a sheet and highlights the current one. */
export function ChaptersModal({ visible, onClose, ...list }: ChaptersModalProps) {
  return (
    <Sheet
      isVisible={visible}
      onRequestClose={onClose}
      backdropOpacity={0.3}
      label={i18n.t("podcasts.chapters")}
      style={styles.sheet}
    >
      <View style={[styles.panel, blurred]}>
        <StyledText
          role="heading"
          fontClass={FontClass.ContentInsetTitle}
          color={Colors.gray_01}
          selectable={false}
          style={styles.title}
        >
          {i18n.t("podcasts.chapters")}
        </StyledText>
        <ScrollView style={styles.scroller}>
          <Chapters {...list} />
        </ScrollView>
        <Touchable
          role="button"
          aria-label={spoken("close")}
          onPress={onClose}
          style={styles.close}
        >
          <Icon name={Icons.CloseThin} size={24} color={Colors.gray_01} />
        </Touchable>
      </View>
    </Sheet>
  );
}

type ChaptersProps = Pick<ChaptersModalProps, "chapters" | "onChapterPress">;

/**
 * The chapter list is a separate component, so that playback progress causes re-renders only while
 * the chapters dialog is open.
 */
function Chapters({ chapters, onChapterPress }: ChaptersProps) {
  const { primaryUiElement } = useTheme().mainTheme.colors;
  const { position, duration } = useMediaProgress();
  const heard = findChapter(chapters, position, duration);
  return chapters.map((chapter, index) => (
    <Touchable
      key={chapter.id ?? index}
      role="button"
      aria-current={index === heard}
      onPress={() => onChapterPress(startOfChapter(chapter, duration))}
      style={styles.chapter}
    >
      {index === heard && <View style={[styles.mark, { backgroundColor: primaryUiElement }]} />}
      <StyledText
        fontClass={FontClass.ContentTitleBody}
        color={Colors.gray_01}
        selectable={false}
        style={styles.name}
      >
        {chapter.name}
      </StyledText>
    </Touchable>
  ));
}

/** The blur behind the chapters dialog works only in browsers. Native apps show a plain colour. */
const blurred = { backdropFilter: "blur(15px)" } as ViewStyle;

const { base, tiny } = Metrics.margins;

const styles = StyleSheet.create({
  sheet: { alignItems: "center", paddingBottom: 60, pointerEvents: "box-none" },
  panel: {
    width: 343,
    maxWidth: "100%",
    flexShrink: 1,
    paddingBottom: 14,
    borderRadius: Metrics.card.borderRadius,
    overflow: "hidden",
    backgroundColor: Colors.transparant_white_09,
  },
  title: {
    textAlign: "center",
    // The chapters dialog's top padding grows with the font scale, so that a large title starts
    // below the close button.
    paddingTop: 19 * device.fontScale,
    paddingBottom: base,
    marginHorizontal: base,
    borderBottomWidth: 1,
    borderBottomColor: Colors.gray_03,
  },
  scroller: { flexGrow: 0 },
  chapter: { justifyContent: "center" },
  name: {
    marginHorizontal: base,
    paddingVertical: base,
    borderBottomWidth: 1,
    borderBottomColor: Colors.gray_03,
  },
  mark: { position: "absolute", left: 0, top: 6, bottom: 6, width: tiny },
  close: { position: "absolute", top: 12, right: 12 },
});
