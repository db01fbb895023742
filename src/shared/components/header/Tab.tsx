import { memo, type ReactNode } from "react";
import { Platform } from "react-native";
import { Box } from "@/shared/components/box/Box";
import { Chip } from "@/shared/components/forms/Chip";
import { HIT_SLOP_5 } from "@/shared/components/layout/metrics";
import { Text } from "@/shared/components/text/Text";
import { useTextScaleSettings } from "@/shared/components/text-scale/textScale";
import { Touchable } from "@/shared/components/touchable/Touchable";

export type TabDisplay = "flat" | "chip";

export interface TabDescription {
  id: string | number;
  title: ReactNode;
}

interface TabProps {
  tab: TabDescription;
  isSelected: boolean;
  onPress: (tab: TabDescription) => void;
  display: TabDisplay;
}

/** One tab of a row of tabs. */
export const TabComponent = memo(({ tab, isSelected, onPress, display }: TabProps) => (
  <Touchable
    testID={String(tab.id)}
    accessibilityRole={Platform.OS === "ios" ? "button" : "tab"}
    accessibilityState={{ selected: isSelected }}
    hitSlop={HIT_SLOP_5}
    onPress={() => onPress(tab)}
  >
    <RenderedTab display={display} isSelected={isSelected}>
      {tab.title}
    </RenderedTab>
  </Touchable>
));

interface RenderedTabProps {
  display: TabDisplay;
  isSelected: boolean;
  children: ReactNode;
}

export function RenderedTab({ display, isSelected, children }: RenderedTabProps) {
  const { isAccessibleFontScale } = useTextScaleSettings();
  if (display === "chip") {
    return (
      <Box paddingBottom="space-8">
        <Chip selectable selected={isSelected} circular={!isAccessibleFontScale} style={chip}>
          {children}
        </Chip>
      </Box>
    );
  }
  return (
    <Box alignItems="center" paddingTop="space-8" paddingBottom="space-16">
      {typeof children === "string" ? (
        <Text variant="bodyTitleLarge" numberOfLines={1} opacity={isSelected ? 1 : 0.4}>
          {children}
        </Text>
      ) : (
        children
      )}
    </Box>
  );
}

const chip = { paddingHorizontal: 16, minHeight: 36 };

/** The distance between tabs. */
export function useTabGap(display: TabDisplay) {
  const { isAccessibleFontScale } = useTextScaleSettings();
  if (display === "chip") return isAccessibleFontScale ? "space-16" : "space-4";
  return isAccessibleFontScale ? "space-32" : "space-16";
}
