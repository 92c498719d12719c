import { StyleSheet, TouchableOpacity, View } from "react-native";
import { useDispatch, useSelector } from "react-redux";
import type { Bookmark } from "@/content/model/article/Bookmark";
import { actionArticleFetch } from "@/content/state/articleRequests";
import {
  actionRequestRemoveBookmark,
  type BookmarkState,
  selectArticleIsBookmarked,
} from "@/content/state/bookmark";
import {
  type ActionStatusesState,
  getActionStatus,
  isActionStatusError,
  isActionStatusOffline,
  isActionStatusRunning,
  isActionStatusSuccess,
} from "@/core/state/actionStatuses";
import { type RealmState, selectArticleRealmItem } from "@/core/state/realm";
import { Icon } from "@/design/components/Icon/Icon";
import { Separator } from "@/design/components/Separator/Separator";
import { StyledText } from "@/design/components/StyledText/StyledText";
import { Metrics } from "@/design/metrics";
import { ProfileTestIds } from "@/design/testIds/profile";
import { i18n } from "@/design/texts/i18n";
import { spoken } from "@/design/texts/spoken";
import { FontClass } from "@/design/theme/FontClass";
import { Icons } from "@/design/theme/icons";
import { useTheme } from "@/design/theme/useTheme";
import { passFocus } from "@/platform/browser/focus";
import { ArticleCellContainer } from "@/teasers/components/ArticleCellContainer/ArticleCellContainer";
import { ArticleCellTypes } from "@/teasers/model/ArticleCellTypes";
import type { ArticlePress } from "@/teasers/model/ArticlePress";

export type State = {
  actionStatuses: ActionStatusesState;
  bookmark: BookmarkState;
  realm: RealmState;
};

/** Taken out, or about to be: a removal that fails brings it back, as does saving it again. */
export function selectIsRemoved(state: State, { urn, isRemoved }: Bookmark): boolean {
  const removal = getActionStatus(state, actionRequestRemoveBookmark(urn));
  if (isActionStatusRunning(removal)) return true;
  return (isRemoved || isActionStatusSuccess(removal)) && !selectArticleIsBookmarked(state, urn);
}

/** Why there is no article to show; nothing while it may still come. */
function selectFailure(state: State, urn: string): "general" | "offline" | undefined {
  const status = getActionStatus(state, actionArticleFetch(urn));
  if (!isActionStatusError(status) || selectArticleRealmItem(state, urn)) return undefined;
  return isActionStatusOffline(status) ? "offline" : "general";
}

type BookmarkRowProps = {
  bookmark: Bookmark;
  index: number;
  width: number;
  onPress: ArticlePress;
  onRemove: (urn: string) => void;
};

export function BookmarkRow({ bookmark, index, width, onPress, onRemove }: BookmarkRowProps) {
  const { urn } = bookmark;
  const isRemoved = useSelector((state: State) => selectIsRemoved(state, bookmark));
  const failure = useSelector((state: State) => selectFailure(state, urn));
  const remove = () => onRemove(urn);
  return (
    <>
      {failure && !isRemoved && (
        <>
          {index > 0 && <Separator top={0} bottom={0} style={styles.separator} />}
          <MissingArticle urn={urn} failure={failure} onRemove={remove} />
        </>
      )}
      <ArticleCellContainer
        urn={urn}
        index={index}
        cellType={ArticleCellTypes.BookmarkSmall}
        width={width}
        style={styles.cell}
        hideSkeletonLoader={Boolean(failure)}
        onPress={onPress}
        onClosePress={remove}
        isClosed={isRemoved}
        testID={ProfileTestIds.bookmark.articleCell}
      />
    </>
  );
}

type MissingArticleProps = { urn: string; failure: "general" | "offline"; onRemove: () => void };

function MissingArticle({ urn, failure, onRemove }: MissingArticleProps) {
  const dispatch = useDispatch();
  const { primaryUiElement } = useTheme().mainTheme.colors;
  const label = spoken("bookmarked");
  return (
    <View style={styles.missing}>
      <View style={styles.text}>
        <StyledText fontClass={FontClass.UiBody2}>
          {i18n.t(`errors.${failure}.description`)}
        </StyledText>
        <TouchableOpacity role="button" onPress={() => dispatch(actionArticleFetch(urn))}>
          <StyledText fontClass={FontClass.UiBody2b} color={primaryUiElement} selectable={false}>
            {i18n.t("errors.general.action")}
          </StyledText>
        </TouchableOpacity>
      </View>
      <TouchableOpacity
        role="button"
        aria-label={label}
        onPress={() => {
          passFocus(label);
          onRemove();
        }}
        hitSlop={10}
      >
        <Icon name={Icons.BookmarkFilled} color={primaryUiElement} />
      </TouchableOpacity>
    </View>
  );
}

const styles = StyleSheet.create({
  cell: { alignSelf: "center" },
  separator: { marginHorizontal: Metrics.baseMargin },
  missing: {
    flexDirection: "row",
    paddingHorizontal: Metrics.baseMargin,
    paddingVertical: Metrics.margins.large,
  },
  text: { flex: 1, gap: Metrics.margins.xsmall },
});
