import { buildValue } from "../buildConfig";

const isFrench = () => buildValue("AGENCY") === "lumeo";

/** The publisher's own ad, which fills every slot while no ad server is connected. */
export const houseAd = () => ({
  title: isFrench()
    ? `${buildValue("NAME")}, où que vous soyez`
    : `${buildValue("NAME")}, waar u ook bent`,
  image: new URL("/images/paper/1?v=1", buildValue("BASE_URL")).href,
  address: buildValue("GET_SUBSCRIPTION_URL"),
});
