import type { ReadonlySignal } from "@preact/signals-react";
import { ScrollView } from "react-native";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import { t } from "@/core/i18n/translator";
import { Box } from "@/shared/components/box/Box";
import { Chip } from "@/shared/components/forms/Chip";
import { HeaderGradient } from "@/shared/components/gradient/HeaderGradient";
import { useTheme } from "@/shared/components/theme/theme";
import { useRegionsContext } from "./RegionsContext";

interface Props {
  /** In the middle of the screen. */
  region: ReadonlySignal<string | undefined>;
  onSelect: (region: string) => void;
}

/** The canvas's regions by name, over its upper edge. A press goes there. */
export function RegionBar({ region, onSelect }: Props) {
  const { availableRegions, regionCenterMap } = useRegionsContext();
  const { top } = useSafeAreaInsets();
  const { colors, spacing } = useTheme();
  // One without a middle can't be gone to.
  const regions = availableRegions.value.filter((name) => regionCenterMap.value.has(name));
  if (regions.length < 2) return null;
  return (
    <Box position="absolute" left={0} right={0} top={0} pointerEvents="box-none">
      <HeaderGradient />
      <ScrollView
        horizontal
        showsHorizontalScrollIndicator={false}
        accessibilityRole="radiogroup"
        accessibilityLabel={t("ProductCanvas.Regions.A11yLabel")}
        contentContainerStyle={{
          gap: spacing["space-8"],
          paddingTop: top + spacing["space-12"],
          paddingBottom: spacing["space-24"],
          paddingHorizontal: spacing["screen-margin"],
        }}
      >
        {regions.map((name) => {
          const isSelected = name === region.value;
          return (
            <Chip
              key={name}
              circular
              selectable
              selected={isSelected}
              accessibilityRole="radio"
              onPress={() => onSelect(name)}
              style={[
                { paddingHorizontal: spacing["space-16"] },
                !isSelected && { backgroundColor: colors["bg-fill"] },
              ]}
            >
              {name}
            </Chip>
          );
        })}
      </ScrollView>
    </Box>
  );
}
