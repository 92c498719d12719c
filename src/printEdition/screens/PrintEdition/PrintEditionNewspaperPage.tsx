import { type RouteProp, useRoute } from "@react-navigation/native";
import { useDispatch } from "react-redux";
import { SnowplowPage } from "@/analytics/model/pages";
import { actionTrackPageView } from "@/analytics/state/trackingActions";
import { MenuToolbar } from "@/design/components/MenuToolbar/MenuToolbar";
import { useOnFocus } from "@/design/hooks/useOnFocus";
import { NewspaperTestIds } from "@/design/testIds/newspaper";
import { i18n } from "@/design/texts/i18n";
import { Screen } from "@/navigation/components/Screen/Screen";
import type { RootRoutes } from "@/navigation/model/routes";
import { newspaperShortcut } from "@/navigation/model/shortcuts";
import { assistant } from "@/platform/system/assistant";
import { EditionReader } from "@/platform/vendors/epaper/EditionReader";
import { PrintEditionNewspaper } from "./PrintEditionNewspaper";
import { withLazyFocus } from "./withLazyFocus";

/**
 * On tablets the print edition is the app's first section. On phones it opens as a separate screen. After a
 * new display size, a small tablet counts as a phone, or the reverse, and still has the former one open.
 */
export const PrintEditionNewspaperPage = withLazyFocus(() => {
  const dispatch = useDispatch();
  const { name, params } = useRoute<RouteProp<RootRoutes, "PrintEditionNewspaper">>();
  const transitionType = params?.action;
  useOnFocus(() => {
    assistant.donate(newspaperShortcut());
    dispatch(
      actionTrackPageView(SnowplowPage.TWIPE_NEWSPAPER, {
        transitionType,
        isNonEditorialContent: true,
      }),
    );
  }, [transitionType]);
  return (
    <>
      {name === "PrintEditionNewspaper" ? (
        <Screen>
          <MenuToolbar
            title={i18n.t("pages.newspaper")}
            testID={NewspaperTestIds.printEdition.toolbar}
          />
          <PrintEditionNewspaper openFirstPublication={params?.openFirstPublication} />
        </Screen>
      ) : (
        <PrintEditionNewspaper />
      )}
      <EditionReader />
    </>
  );
});
