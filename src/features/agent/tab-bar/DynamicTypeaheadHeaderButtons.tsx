import type { SearchTargetType } from "@/core/currentPage/context";
import { t } from "@/core/i18n/translator";
import { TYPEAHEAD_CLOSE_BUTTON_Z_INDEX } from "@/navigation/tabs/constants";
import { useNativeAgent } from "@/navigation/tabs/switches";
import { Box } from "@/shared/components/box/Box";
import { ElevatedBox } from "@/shared/components/box/ElevatedBox";
import { IconButton, type IconButtonProps } from "@/shared/components/buttons/IconButton";
import { useAgent } from "@/shop/agent/agentContext";

interface Props {
  topInsets: number;
  searchTargetType?: SearchTargetType;
  /** No conversation with the agent is open yet. */
  newThread: boolean;
  onClosePress: () => void;
  onThreadsPress: () => void;
}

/** At the top of an open typeahead. */
export function DynamicTypeaheadHeaderButtons({
  topInsets,
  searchTargetType,
  newThread,
  onClosePress,
  onThreadsPress,
}: Props) {
  const { rezeContextItem, pageContextItem } = useAgent();
  const isNativeAgentEnabled = useNativeAgent();
  if (searchTargetType === "agent_search" && !newThread) return null;
  const hasThreads = isNativeAgentEnabled && !rezeContextItem.value && !pageContextItem.value;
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
