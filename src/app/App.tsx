import { useEffect, useState } from "react";
import { ScrollView, Text } from "react-native";
import { BuildConfig, getConfigClientId } from "../core/config/buildConfig";
import { ApiConfig } from "../core/config/endpoints";
import { ServiceSettings } from "../core/config/serviceSettings";

async function fetchHome(): Promise<unknown> {
  const token = await fetch(`${BuildConfig.BASE_URL}oktaproxy/oauth/token`, {
    method: "POST",
    body: new URLSearchParams({
      client_id: getConfigClientId(),
      client_secret: "",
      grant_type: "client_credentials",
      audience: ServiceSettings.tokenAudience,
    }),
  }).then((answer) => answer.json());
  return fetch(BuildConfig.BASE_URL + ApiConfig.endpoints.GET_HOME_NEWS_FEED.path, {
    headers: { Authorization: `Bearer ${token.access_token}` },
  }).then((answer) => answer.json());
}

export function App() {
  const [text, setText] = useState("…");
  useEffect(() => {
    fetchHome().then(
      (feed) => setText(JSON.stringify(feed, null, 1)),
      (error) => setText(String(error)),
    );
  }, []);
  return (
    <ScrollView>
      <Text>{text}</Text>
    </ScrollView>
  );
}
