import { useDispatch, useSelector } from "react-redux";
import { selectUserIsLoggedIn } from "@/core/state/user";
import { useOnFocus } from "@/design/hooks/useOnFocus";
import {
  actionClearHeaderTickerPortfolio,
  actionSetHeaderTickerPortfolio,
} from "@/portfolio/state/wallet";
import { LoggedOutProfile } from "../components/LoggedOutProfile/LoggedOutProfile";
import { marketScreens, newsScreens, podcastsScreens, profileScreens } from "./sectionScreens";
import { TopNavigator } from "./TopNavigator";

export const NewsNavigator = () => <TopNavigator screens={newsScreens()} />;

export const PodcastsNavigator = () => <TopNavigator screens={podcastsScreens()} />;

/**
 * The navigator of the Markets section. While the section is focused, the app's header shows a
 * logged-in reader's portfolio performance.
 */
export function MarketNavigator() {
  const dispatch = useDispatch();
  const isLoggedIn = useSelector(selectUserIsLoggedIn);
  useOnFocus(() => {
    dispatch(isLoggedIn ? actionSetHeaderTickerPortfolio() : actionClearHeaderTickerPortfolio());
    return () => {
      dispatch(actionClearHeaderTickerPortfolio());
    };
  }, [isLoggedIn]);
  return <TopNavigator screens={marketScreens()} />;
}

export function ProfileNavigator() {
  const isLoggedIn = useSelector(selectUserIsLoggedIn);
  return isLoggedIn ? <TopNavigator screens={profileScreens()} /> : <LoggedOutProfile />;
}
