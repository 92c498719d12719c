import { type ReactNode, useEffect } from "react";
import { ScrollView, StyleSheet, View, type ViewStyle } from "react-native";
import { useSelector, useStore } from "react-redux";
import { SnowplowPage } from "@/analytics/model/pages";
import { actionTrackPageView } from "@/analytics/state/trackingActions";
import { BuildConfig, type BuildKey } from "@/core/config/buildConfig";
import { useActionLoad } from "@/core/load/useLoad";
import {
  type ActionStatusesState,
  getActionStatus,
  isActionStatusError,
} from "@/core/state/actionStatuses";
import {
  getSubscription,
  selectHasSubscription,
  subscriptionFetch,
} from "@/core/state/subscription";
import {
  fetchUserDetails,
  selectUserDetails,
  selectUserIsLoggedIn,
  type UserState,
} from "@/core/state/user";
import { useAuthentication } from "@/core/useAuthentication";
import { Button } from "@/design/components/Button/Button";
import { Loader } from "@/design/components/Loader/Loader";
import { StyledText } from "@/design/components/StyledText/StyledText";
import { isTablet } from "@/design/device";
import { Metrics } from "@/design/metrics";
import { MenuTestIds } from "@/design/testIds/menu";
import { i18n } from "@/design/texts/i18n";
import { FontClass } from "@/design/theme/FontClass";
import { Icons } from "@/design/theme/icons";
import { useTheme } from "@/design/theme/useTheme";
import { showToast } from "@/design/toast";
import { linkTo } from "@/navigation/links/linkTo";
import { addressOfUrl, navigateToUrl } from "@/navigation/links/urlRouting";
import { focusHeading } from "@/platform/browser/focus";
import { afterInteractions } from "@/platform/system/interactions";
import { MenuPage } from "../../../components/MenuPage/MenuPage";
import { type MenuRow, MenuRows } from "../../../components/MenuRows/MenuRows";

const ids = MenuTestIds.settings;
const NON_EDITORIAL = { isNonEditorialContent: true };

export const MenuSettingsScreen = () => (
  <MenuPage title={i18n.t("pages.myAccount")} testID={ids.settings}>
    <AccountSettingsContainer />
  </MenuPage>
);

type AccountState = { user: UserState; actionStatuses: ActionStatusesState };

function AccountSettingsContainer() {
  const { dispatch, getState } = useStore<AccountState>();
  const isLoggedIn = useSelector(selectUserIsLoggedIn);
  const { login, logout, isLoading } = useAuthentication();

  const refresh = () => {
    dispatch(subscriptionFetch());
    const state = getState();
    const hasFailed = isActionStatusError(getActionStatus(state, fetchUserDetails()));
    if (!selectUserDetails(state).urn || hasFailed) dispatch(fetchUserDetails());
  };
  // biome-ignore lint/correctness/useExhaustiveDependencies: the effect runs only on mount.
  useEffect(
    () =>
      afterInteractions(() => {
        refresh();
        dispatch(actionTrackPageView(SnowplowPage.MENU_SETTINGS, NON_EDITORIAL));
      }),
    [],
  );

  const leave = () => {
    dispatch(actionTrackPageView(SnowplowPage.PROFILE_LOGOUT, NON_EDITORIAL));
    logout().then(focusHeading, () => showToast(i18n.t("errors.general.description")));
  };

  if (isLoading) return <Loader />;
  return (
    <ScrollView testID={ids.view}>
      {isLoggedIn ? <Account onLogout={leave} /> : <LoggedOut onLogin={() => login(refresh)} />}
    </ScrollView>
  );
}

function LoggedOut({ onLogin }: { onLogin: () => void }) {
  const { cta } = useTheme().mainTheme.colors;
  return (
    <Head style={styles.centred}>
      <StyledText
        fontClass={FontClass.ContentInsetBody}
        style={styles.centredText}
        testID={ids.loginText}
      >
        {i18n.t("menu.settings.loginAction")}
      </StyledText>
      <Button
        text={i18n.t("menu.settings.login")}
        backgroundColor={cta}
        onPress={onLogin}
        testID={ids.loginButton}
      />
    </Head>
  );
}

function Account({ onLogout }: { onLogout: () => void }) {
  const { firstName, lastName, email } = useSelector(selectUserDetails);
  const subscription = useSelector(getSubscription)?.name;
  const hasSubscription = useSelector(selectHasSubscription);
  const name = [firstName, lastName].filter(Boolean).join(" ");
  // The menu works without the reader's details and subscription, so failed requests for them are
  // retried silently.
  useActionLoad(fetchUserDetails(), true);
  useActionLoad(subscriptionFetch(), true);

  const linkToPage = (key: BuildKey) => ({
    href: addressOfUrl(BuildConfig[key]),
    onPress: () => navigateToUrl(BuildConfig[key]),
  });
  const subscriptionRow: MenuRow = hasSubscription
    ? [
        Icons.Newspaper,
        "menu.settings.subscription",
        linkToPage("MANAGE_SUBSCRIPTION_URL"),
        ids.subscriptionItem,
      ]
    : [
        Icons.Newspaper,
        "menu.settings.noSubscription",
        linkToPage("GET_SUBSCRIPTION_URL"),
        ids.subscriptionItem,
      ];
  const rows: MenuRow[] = [
    [Icons.Eye, "menu.settings.data", linkToPage("MANAGE_PROFILE_URL"), ids.dataItem],
    ...(hasSubscription === undefined ? [] : [subscriptionRow]),
    [
      Icons.Mail,
      "menu.settings.newsLetter",
      linkToPage("MANAGE_NEWSLETTER_URL"),
      ids.newsletterItem,
    ],
    [Icons.Book, "menu.settings.keywords", linkTo("Keywords"), ids.keywords],
    [Icons.Exit, "menu.settings.logout", { onPress: onLogout }, ids.logoutItem],
  ];
  return (
    <>
      <Head>
        {name && (
          <StyledText fontClass={FontClass.ContentInsetBody} testID={ids.name}>
            {name}
          </StyledText>
        )}
        <StyledText fontClass={FontClass.ContentInsetBody} testID={ids.email}>
          {email}
        </StyledText>
        {(subscription || hasSubscription === false) && (
          <StyledText fontClass={FontClass.ContentInsetBody} testID={ids.subscription}>
            {hasSubscription
              ? `${i18n.t("settings.subscription")} ${subscription?.toUpperCase()}`
              : i18n.t("settings.registered")}
          </StyledText>
        )}
      </Head>
      <MenuRows rows={rows} />
    </>
  );
}

function Head({ style, children }: { style?: ViewStyle; children: ReactNode }) {
  const { inset2, separator } = useTheme().mainTheme.colors;
  return (
    <View style={[styles.head, { backgroundColor: inset2, borderColor: separator }, style]}>
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  head: {
    padding: isTablet() ? 55 : 20,
    gap: Metrics.margins.tiny,
    borderBottomWidth: StyleSheet.hairlineWidth,
  },
  centred: { alignItems: "center" },
  centredText: { textAlign: "center" },
});
