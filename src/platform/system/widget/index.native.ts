import { requireOptionalNativeModule } from "expo";

type WidgetModule = { refreshWidgetContent(): void };

export const WidgetService = {
  refreshWidgetContent(): void {
    requireOptionalNativeModule<WidgetModule>("WidgetModule")?.refreshWidgetContent();
  },
};
