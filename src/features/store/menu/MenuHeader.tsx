import { StyleSheet } from "react-native";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import { t } from "@/core/i18n/translator";
import { useStoreScreenColors } from "@/features/store/colors/context";
import { useStoreBrandedGradiantProps } from "@/features/store/colors/useStoreBrandedGradiantProps";
import { Box } from "@/shared/components/box/Box";
import { IconButton } from "@/shared/components/buttons/IconButton";
import { LinearGradient } from "@/shared/components/gradient/LinearGradient";
import { HStack } from "@/shared/components/layout/Stack";

/** In points, below the status bar. */
export const MENU_HEADER_HEIGHT = 60;

interface Props {
  onClose: () => void;
  /** Absent for stores that can't be shared. */
  onShare?: () => void;
}

export function MenuHeader({ onClose, onShare }: Props) {
  const { top } = useSafeAreaInsets();
  const gradient = useStoreBrandedGradiantProps();
  const { adjustedBackgroundColor, borderStyle } = useStoreScreenColors();
  const look = [borderStyle.value, { backgroundColor: adjustedBackgroundColor.value }];
  return (
    <Box pointerEvents="box-none" style={{ paddingTop: top }}>
      <Box pointerEvents="none" style={StyleSheet.absoluteFill}>
        <LinearGradient {...gradient} style={StyleSheet.absoluteFill} />
      </Box>
      <HStack
        height={MENU_HEADER_HEIGHT}
        alignItems="center"
        justifyContent="space-between"
        paddingHorizontal="screen-margin"
        pointerEvents="box-none"
      >
        <IconButton
          name="cross"
          variant="tertiary"
          accessibilityLabel={t("Store.Overflow.CloseA11yLabel")}
          onPress={onClose}
          style={look}
        />
        {onShare && (
          <IconButton
            testID="SHARE_BUTTON"
            name="native-share"
            variant="tertiary"
            accessibilityLabel={t("Store.Overflow.ShareA11yLabel")}
            onPress={onShare}
            style={look}
          />
        )}
      </HStack>
    </Box>
  );
}
