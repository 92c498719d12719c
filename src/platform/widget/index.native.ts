import { requireOptionalNativeModule } from "expo";

type WidgetModule = { refreshWidgetContent(): void };

export function refreshWidgetContent(): void {
  requireOptionalNativeModule<WidgetModule>("WidgetModule")?.refreshWidgetContent();
}
