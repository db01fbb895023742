import { type ReactNode, useContext } from "react";
import { interpolate, useAnimatedStyle } from "react-native-reanimated";
import { ReanimatedBox } from "@/shared/components/box/ReanimatedBox";
import { useDisappearingManager } from "@/shared/components/disappearing/DisappearingManager";
import type { IconName } from "@/shared/components/icons/types";
import { HStack } from "@/shared/components/layout/Stack";
import type { ColorToken } from "@/shared/components/theme/theme";
import { SwipeActionButton } from "./SwipeActionButton";
import { SwipeableActions } from "./SwipeableActions";
import { SwipeContext } from "./swipeableRow";

export interface SwipeAction {
  icon: IconName;
  label?: string;
  /** Of the icon and the label. */
  color?: ColorToken;
  backgroundColor?: ColorToken;
  testId?: string;
  /** The row goes first; it needs a `DisappearingViewProvider` around it. */
  hidesRow?: boolean;
  onPress: () => void;
  accessibilityLabel?: string;
}

interface Props {
  /** Of the rows that share it, one at a time is open. */
  groupId: string;
  id: string;
  actions: readonly SwipeAction[];
  children: ReactNode;
}

const ACTION_WIDTH = 88;

/** A list row with actions at its right, which a swipe uncovers. */
export function SwipeableActionRow({ groupId, id, actions, children }: Props) {
  const manager = useDisappearingManager();
  return (
    <SwipeableActions
      namespace={groupId}
      id={id}
      rightNode={
        <HStack height="100%" gap="space-8" paddingRight="screen-margin" paddingVertical="space-8">
          {actions.map((action, place) => (
            <Growing key={action.icon} place={place} count={actions.length}>
              <SwipeActionButton
                iconName={action.icon}
                text={action.label}
                accessibilityLabel={action.accessibilityLabel}
                iconColor={action.color}
                backgroundColor={action.backgroundColor ?? "bg-fill-secondary"}
                borderRadius="radius-12"
                width={ACTION_WIDTH}
                // As high as the row, also when that is low.
                minHeight={0}
                testID={action.testId}
                onPress={() => {
                  if (action.hidesRow && manager) void manager.disappear(action.onPress);
                  else action.onPress();
                }}
              />
            </Growing>
          ))}
        </HStack>
      }
    >
      {children}
    </SwipeableActions>
  );
}

/** Each button reaches its full size when the swipe has crossed its own share of the way, the first one first. */
function Growing({ place, count, children }: { place: number; count: number; children: ReactNode }) {
  const swipe = useContext(SwipeContext);
  const style = useAnimatedStyle(() => {
    const step = (swipe?.width.get() ?? 0) / count;
    const full = -(place + 1) * step;
    const crossed = swipe?.translation.get() ?? 0;
    return { transform: [{ scale: interpolate(crossed, [full, full + step], [1, 0.8], "clamp") }] };
  });
  return (
    <ReanimatedBox flexDirection="row" style={style}>
      {children}
    </ReanimatedBox>
  );
}
