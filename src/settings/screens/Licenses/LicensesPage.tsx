import { List } from "@/design/components/List/List";
import { Separator } from "@/design/components/Separator/Separator";
import { i18n } from "@/design/texts/i18n";
import { MenuPage } from "../../components/MenuPage/MenuPage";
import { listLicenses } from "../../model/packageLicense";
import { installedPackages } from "./installedPackages";
import { LicenseItem } from "./LicenseItem";

export const LicensesPage = () => (
  <MenuPage isScreen title={i18n.t("menu.about.licenses")}>
    <LicenseList />
  </MenuPage>
);

const licenses = listLicenses(installedPackages);

const LicenseList = () => (
  <List
    data={licenses}
    keyExtractor={({ packageName, version }) => `${packageName}@${version}`}
    renderItem={({ item }) => <LicenseItem license={item} />}
    ItemSeparatorComponent={Line}
  />
);

const Line = () => <Separator top={0} bottom={0} />;
