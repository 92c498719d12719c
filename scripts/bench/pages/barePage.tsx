import { AppRegistry, Text, View } from "react-native";

const TEXTS = Array.from({ length: 12 }, (_, index) => `Text ${index + 1}`);

/** The least that a page of the app's toolkit can be; the app's own times are read against it. */
function BarePage() {
  return (
    <View>
      {TEXTS.map((text) => (
        <Text key={text} testID="article_cell_title">
          {text}
        </Text>
      ))}
    </View>
  );
}

AppRegistry.registerComponent("main", () => BarePage);
AppRegistry.runApplication("main", { rootTag: document.getElementById("root") });
