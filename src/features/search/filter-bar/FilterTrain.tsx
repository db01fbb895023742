import { Platform, ScrollView, type StyleProp, type ViewStyle } from "react-native";
import { Box } from "@/shared/components/box/Box";
import type { ChipProps } from "@/shared/components/forms/Chip";
import { FilterChip } from "@/shared/components/forms/FilterChip";
import { useTheme } from "@/shared/components/theme/theme";
import type { FilterButtonProps } from "./filterButtons";

interface Props {
  filters: readonly FilterButtonProps[];
  /** Gets the button's id. */
  onPress: (buttonId: string) => void;
  containerStyle?: StyleProp<ViewStyle>;
  removePaddingBottom?: boolean;
  variant?: ChipProps["variant"];
  testID?: string;
}

/** A row of filters that scrolls to the side. */
export function FilterTrain({
  filters,
  onPress,
  containerStyle,
  removePaddingBottom = false,
  variant,
  testID,
}: Props) {
  const { spacing } = useTheme();
  return (
    <Box paddingBottom={removePaddingBottom ? undefined : "space-8"}>
      <ScrollView
        horizontal
        testID={testID}
        showsHorizontalScrollIndicator={false}
        alwaysBounceHorizontal={false}
        // In browsers nothing scrolls that isn't cut off.
        style={Platform.OS === "web" ? undefined : { overflow: "visible" }}
        contentContainerStyle={[
          { paddingHorizontal: spacing["screen-margin"], alignItems: "center", gap: spacing["space-4"] },
          containerStyle,
        ]}
      >
        {filters.map((filter) => (
          <FilterChip
            key={filter.buttonId}
            {...filter}
            opensChoice={!filter.isToggle}
            variant={variant}
            onPress={() => onPress(filter.buttonId)}
          />
        ))}
      </ScrollView>
    </Box>
  );
}
