import { t } from "@/core/i18n/translator";
import { TYPEAHEAD_CLOSE_BUTTON_Z_INDEX } from "@/navigation/tabs/constants";
import { useNativeAgent } from "@/navigation/tabs/switches";
import { Box } from "@/shared/components/box/Box";
import { ElevatedBox } from "@/shared/components/box/ElevatedBox";
import { IconButton, type IconButtonProps } from "@/shared/components/buttons/IconButton";
import type { Searched } from "./useSearched";

interface Props {
  topInsets: number;
  searched: Searched;
  onClosePress: () => void;
  onThreadsPress: () => void;
}

/** At the top of an open typeahead. */
export function DynamicTypeaheadHeaderButtons({
  topInsets,
  searched: { target, rezeContextItem, pageContextItem, conversationToContinueIn },
  onClosePress,
  onThreadsPress,
}: Props) {
  const isNativeAgentEnabled = useNativeAgent();
  if (target === "agent_search" && conversationToContinueIn) return null;
  const hasThreads = isNativeAgentEnabled && !rezeContextItem && !pageContextItem;
  return (
    <>
      {hasThreads && (
        <Corner side="left" top={topInsets}>
          <RoundButton
            name="bullet-list"
            testID="threads-open"
            accessibilityLabel={t("ContextualSearchTabBar.OpenThreads")}
            onPress={onThreadsPress}
          />
        </Corner>
      )}
      <Corner side="right" top={topInsets}>
        <RoundButton
          name="cross"
          testID="search-close"
          accessibilityLabel={t("ContextualSearchTabBar.CloseSearch")}
          onPress={onClosePress}
        />
      </Corner>
    </>
  );
}

const Corner = ({
  side,
  top,
  children,
}: {
  side: "left" | "right";
  top: number;
  children: React.ReactNode;
}) => (
  <Box
    position="absolute"
    top={top}
    paddingHorizontal="card-padding"
    zIndex={TYPEAHEAD_CLOSE_BUTTON_Z_INDEX}
    style={{ [side]: 0 }}
  >
    <ElevatedBox shadow="s" borderRadius="radius-max">
      {children}
    </ElevatedBox>
  </Box>
);

const RoundButton = (props: IconButtonProps) => (
  <IconButton size="l" variant="outlined" color="text" {...props} />
);
