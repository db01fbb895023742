import { useEffect, useState } from "react";
import Animated, { withSpring } from "react-native-reanimated";
import { useEventBusConsumer } from "@/core/eventBus";
import { t } from "@/core/i18n/translator";
import { Icon } from "@/shared/components/icons/Icon";
import { useTheme } from "@/shared/components/theme/theme";
import { Touchable } from "@/shared/components/touchable/Touchable";
import { useOpenCart } from "@/shop/cart/carts";
import { ANIMATION_CONFIG, MINIS_FRAME_FOOTER_CONTENT_HEIGHT } from "./constants";
import { ProgressCircle } from "./ProgressCircle";

/** Milliseconds. */
const STAYS = 3000;
const SIZE = MINIS_FRAME_FOOTER_CONTENT_HEIGHT - 8;

/** The way to the cart, for a moment after the mini has put something into it. */
export function FrameCartButton() {
  const [additions, setAdditions] = useState(0);
  const { colors } = useTheme();
  const openCart = useOpenCart();
  useEventBusConsumer({ eventId: "added_to_cart", observer: () => setAdditions((count) => count + 1) });
  useEffect(() => {
    if (!additions) return;
    const timer = setTimeout(() => setAdditions(0), STAYS);
    return () => clearTimeout(timer);
  }, [additions]);

  if (!additions) return null;
  const open = () => {
    setAdditions(0);
    openCart();
  };
  return (
    <Animated.View entering={growIn}>
      <Touchable
        accessibilityRole="button"
        accessibilityLabel={t("MinisPlatform.Frame.Cart")}
        onPress={open}
        style={{ width: SIZE, height: SIZE, alignItems: "center", justifyContent: "center" }}
      >
        <ProgressCircle
          key={additions}
          duration={STAYS}
          size={SIZE}
          progressColor={colors["text-fixed-light"]}
          unfilledColor={colors["bg-overlay-fixed-light-20"]}
        />
        <Icon name="navigation-cart-filled" size="s" color="text-fixed-light" />
      </Touchable>
    </Animated.View>
  );
}

function growIn() {
  "worklet";
  return {
    initialValues: { transform: [{ scale: 0 }] },
    animations: { transform: [{ scale: withSpring(1, ANIMATION_CONFIG) }] },
  };
}
