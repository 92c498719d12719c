import { i18n } from "@/design/texts/i18n";
import { LoggingContainer } from "../../components/Logging/Logging";
import { MenuPage } from "../../components/MenuPage/MenuPage";

export const LogsScreen = () => (
  <MenuPage isScreen title={i18n.t("pages.logging")}>
    <LoggingContainer />
  </MenuPage>
);
