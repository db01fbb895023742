import { memo } from "react";
import { StyleSheet } from "react-native";
import { t } from "@/core/i18n/translator";
import { playImpact } from "@/platform/haptics";
import { FloatableButton } from "@/shared/components/header/FloatableButton";
import { useTheme } from "@/shared/components/theme/theme";
import { Touchable } from "@/shared/components/touchable/Touchable";
import { FLOATING_TAB_ITEM_HEIGHT, FLOATING_TAB_ITEM_WIDTH } from "../constants";
import { GrowingIcon } from "../icons/GrowingIcon";
import { CartTabBarIcon } from "./CartTabBarIcon";

interface Props {
  onPress: () => void;
  transparent?: boolean;
}

/** The round button that opens the cart. */
export const FloatingCartButton = memo(function FloatingCartButton({ onPress, transparent }: Props) {
  const { colors } = useTheme();
  return (
    <FloatableButton
      floating
      round
      transparent={transparent}
      width={FLOATING_TAB_ITEM_WIDTH}
      height={FLOATING_TAB_ITEM_HEIGHT}
      floatingStyle={{ backgroundColor: colors["bg-fill-brand"] }}
    >
      <Touchable
        accessibilityLabel={t("MainNavigationTabs.Cart")}
        onPressIn={() => playImpact()}
        onPress={() => onPress()}
        borderless
        style={styles.touchable}
      >
        <GrowingIcon>
          <CartTabBarIcon focused={false} disableAnimation />
        </GrowingIcon>
      </Touchable>
    </FloatableButton>
  );
});

const styles = StyleSheet.create({
  touchable: {
    width: FLOATING_TAB_ITEM_WIDTH,
    height: FLOATING_TAB_ITEM_HEIGHT,
    alignItems: "center",
    justifyContent: "center",
    elevation: 6,
  },
});
