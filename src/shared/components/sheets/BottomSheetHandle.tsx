import { t } from "@/core/i18n/translator";
import { hideFromAccessibility } from "@/core/lib/hideFromAccessibility";
import { Box } from "@/shared/components/box/Box";
import { Touchable } from "@/shared/components/touchable/Touchable";

export const HANDLE_HEIGHT = 4;

interface BottomSheetHandleProps {
  toggleBottomSheet?: () => void;
  inHeader?: boolean;
  accessible?: boolean;
}

/** The grab bar at the top of a sheet that opens further. */
export function BottomSheetHandle({
  toggleBottomSheet,
  inHeader = false,
  accessible = true,
}: BottomSheetHandleProps) {
  return (
    <Touchable
      accessibilityLabel={t("BottomSheet.HandleA11yLabel")}
      accessibilityHint={t("BottomSheet.HandleA11yHint")}
      testID="bottom-sheet-handle"
      disabled={!toggleBottomSheet}
      onPress={() => toggleBottomSheet?.()}
      {...hideFromAccessibility(!toggleBottomSheet || !accessible)}
    >
      <Box width="100%" alignItems="center" marginTop={inHeader ? undefined : "space-8"}>
        <Box width={40} height={HANDLE_HEIGHT} borderRadius="radius-4" backgroundColor="border" />
      </Box>
    </Touchable>
  );
}
