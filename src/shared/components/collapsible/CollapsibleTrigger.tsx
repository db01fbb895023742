import type { ReactNode } from "react";
import { useAnimatedReaction, useAnimatedStyle, useSharedValue, withTiming } from "react-native-reanimated";
import { t } from "@/core/i18n/translator";
import { ariaState } from "@/shared/components/accessibility/ariaState";
import { Box } from "@/shared/components/box/Box";
import { ReanimatedBox } from "@/shared/components/box/ReanimatedBox";
import { Icon } from "@/shared/components/icons/Icon";
import { HStack } from "@/shared/components/layout/Stack";
import { Touchable } from "@/shared/components/touchable/Touchable";
import { HEIGHT_ANIMATION_DURATION } from "./CollapsibleContainer";
import { useCollapsibleManager, useCollapsibleSharedValue } from "./CollapsibleContext";

/** The row that folds the content away and back, with an arrow that tells which. */
export function CollapsibleTrigger({ children }: { children?: ReactNode }) {
  const manager = useCollapsibleManager();
  const collapsed = useCollapsibleSharedValue(manager);
  const rotation = useSharedValue(manager.getInitialStyle().rotation ?? 0);
  useAnimatedReaction(
    () => collapsed.get(),
    (isCollapsed) => {
      rotation.set(withTiming(isCollapsed ? 0 : 180, { duration: HEIGHT_ANIMATION_DURATION }));
    },
  );
  const rotated = useAnimatedStyle(() => ({ transform: [{ rotate: `${rotation.get()}deg` }] }));
  const state = { expanded: !manager.collapsed.value };

  return (
    <Touchable
      feedback="none"
      onPress={() => manager.toggle()}
      accessibilityRole="button"
      accessibilityLabel={t("Collapsible.ToggleA11yLabel")}
      accessibilityState={state}
      {...ariaState(state)}
    >
      <HStack alignItems="center" justifyContent="center">
        {children && <Box flex={1}>{children}</Box>}
        <ReanimatedBox style={rotated}>
          <Icon name="bold-down-chevron" color="text" size="xl" testID="collapsible-toggle" />
        </ReanimatedBox>
      </HStack>
    </Touchable>
  );
}
