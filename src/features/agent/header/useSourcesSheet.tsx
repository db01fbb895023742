import { useWindowDimensions } from "react-native";
import { t } from "@/core/i18n/translator";
import { useActions } from "@/core/state/hooks";
import { useOpenInAppLink } from "@/shared/components/in-app-link/useOpenInAppLink";
import { useSheet } from "@/shared/components/sheets/useSheet";
import { type AgentSource, AgentSourcesSheet } from "./AgentSourcesSheet";

/** Of the window's. */
const HEIGHT = 0.75;

/** Gives what shows the sources of an answer. */
export function useSourcesSheet() {
  const showSheet = useSheet();
  const openInAppLink = useOpenInAppLink();
  const { height } = useWindowDimensions();
  return useActions(() => ({
    showSources(sources: readonly AgentSource[]) {
      showSheet(
        () => <AgentSourcesSheet sources={sources} onSourcePress={(url) => void openInAppLink(url)} />,
        { header: { title: t("Threads.Sources") }, containerStyle: { maxHeight: HEIGHT * height } },
      );
    },
  })).send;
}
