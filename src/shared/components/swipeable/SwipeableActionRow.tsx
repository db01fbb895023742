import type { ReactNode } from "react";
import type { IconName } from "@/shared/components/icons/types";
import { HStack } from "@/shared/components/layout/Stack";
import type { ColorToken } from "@/shared/components/theme/theme";
import { SwipeActionButton } from "./SwipeActionButton";
import { SwipeableActions } from "./SwipeableActions";

export interface SwipeAction {
  icon: IconName;
  label?: string;
  /** Of the icon. */
  color?: ColorToken;
  backgroundColor?: ColorToken;
  testId?: string;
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
export const SwipeableActionRow = ({ groupId, id, actions, children }: Props) => (
  <SwipeableActions
    namespace={groupId}
    id={id}
    rightNode={
      <HStack height="100%" gap="space-8" paddingRight="screen-margin" paddingVertical="space-8">
        {actions.map(({ icon, label, color, backgroundColor = "bg-fill-secondary", testId, ...action }) => (
          <SwipeActionButton
            key={icon}
            iconName={icon}
            text={label}
            iconColor={color}
            backgroundColor={backgroundColor}
            borderRadius="radius-12"
            width={ACTION_WIDTH}
            testID={testId}
            {...action}
          />
        ))}
      </HStack>
    }
  >
    {children}
  </SwipeableActions>
);
