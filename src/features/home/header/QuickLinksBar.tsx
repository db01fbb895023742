import { ScrollView } from "react-native";
import { useDynamicHeightsEnabled } from "@/navigation/tabs/switches";
import { useTheme } from "@/shared/components/theme/theme";
import { QuickActionButton } from "./QuickActionButton";
import type { QuickLink } from "./quickLinks";

export function QuickLinksBar({ quickLinks }: { quickLinks: readonly QuickLink[] }) {
  const { dynamicHeightsEnabled } = useDynamicHeightsEnabled();
  const { spacing } = useTheme();
  return (
    <ScrollView
      horizontal
      showsHorizontalScrollIndicator={false}
      keyboardShouldPersistTaps="always"
      style={dynamicHeightsEnabled && { flexGrow: 0 }}
      contentContainerStyle={{
        gap: spacing["space-4"],
        paddingHorizontal: spacing[dynamicHeightsEnabled ? "space-12" : "space-20"],
        paddingBottom: dynamicHeightsEnabled ? 0 : spacing["space-16"],
      }}
    >
      {quickLinks.map((quickLink) => (
        <QuickActionButton
          key={quickLink.id}
          action={quickLink}
          isUsingDynamicHeights={dynamicHeightsEnabled}
        />
      ))}
    </ScrollView>
  );
}
