import { useEffect, useState } from "react";
import { StyleSheet, View } from "react-native";
import { useDispatch } from "react-redux";
import { actionSaveLogs } from "@/core/log/logMessage";
import { type LogRecord, RealmLog } from "@/core/log/RealmLog";
import { Button } from "@/design/components/Button/Button";
import { List } from "@/design/components/List/List";
import { Metrics } from "@/design/metrics";
import { Icons } from "@/design/theme/icons";
import { useTheme } from "@/design/theme/useTheme";
import { LogEntry } from "./LogEntry";

export function LoggingContainer() {
  const dispatch = useDispatch();
  const [logs, setLogs] = useState<LogRecord[]>();
  useEffect(() => {
    RealmLog.loadAll().then(setLogs, () => undefined);
  }, []);
  const clear = () =>
    RealmLog.deleteAll().then(
      () => setLogs([]),
      () => undefined,
    );
  return logs && <Logging logs={logs} onCopy={() => dispatch(actionSaveLogs())} onClear={clear} />;
}

type LoggingProps = { logs: readonly LogRecord[]; onCopy: () => void; onClear: () => void };

function Logging({ logs, onCopy, onClear }: LoggingProps) {
  const { inset2 } = useTheme().mainTheme.colors;
  return (
    <>
      <View style={[styles.band, { backgroundColor: inset2 }]}>
        <Button text="save" iconName={Icons.Download} onPress={onCopy} />
        <Button text="clear" iconName={Icons.Clear} onPress={onClear} />
      </View>
      <List
        data={logs}
        keyExtractor={({ timestamp }) => String(timestamp.getTime())}
        renderItem={({ item }) => <LogEntry log={item} />}
        style={styles.list}
        contentContainerStyle={styles.entries}
      />
    </>
  );
}

const styles = StyleSheet.create({
  band: {
    flexDirection: "row",
    flexWrap: "wrap",
    justifyContent: "space-between",
    paddingHorizontal: Metrics.baseMargin,
  },
  list: { flex: 1 },
  entries: { padding: Metrics.baseMargin },
});
