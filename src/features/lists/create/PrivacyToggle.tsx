import { ProductListPrivacyStatusEnum } from "@app/schema";
import { useEffect, useState } from "react";
import { GestureDetector, usePanGesture } from "react-native-gesture-handler";
import { useAnimatedStyle, useSharedValue, withSpring, withTiming } from "react-native-reanimated";
import { scheduleOnRN } from "react-native-worklets";
import { t } from "@/core/i18n/translator";
import { useActions } from "@/core/state/hooks";
import { Box } from "@/shared/components/box/Box";
import { ReanimatedElevatedBox } from "@/shared/components/box/ElevatedBox";
import { Icon } from "@/shared/components/icons/Icon";
import type { IconName } from "@/shared/components/icons/types";
import { HStack } from "@/shared/components/layout/Stack";
import { Text } from "@/shared/components/text/Text";
import { BROWSER_SCROLLING } from "@/shared/components/touchable/browserScrolling";
import { Touchable } from "@/shared/components/touchable/Touchable";

const { PRIVATE, PUBLIC } = ProductListPrivacyStatusEnum;
const SPRING = { damping: 30, stiffness: 320, overshootClamping: true };
const SCALING = { duration: 120 };
/** Points a second. Faster than this the direction decides, wherever the knob is. */
const SWIPE_VELOCITY = 400;
const PADDING = 4;

interface Props {
  privacyStatus: ProductListPrivacyStatusEnum;
  onChange: (privacyStatus: ProductListPrivacyStatusEnum) => void;
}

/** Private on the left, public on the right: pressed, or dragged from one to the other. */
export function PrivacyToggle({ privacyStatus, onChange }: Props) {
  const isPublic = privacyStatus === PUBLIC;
  const [width, setWidth] = useState(0);
  const travel = (width - 2 * PADDING) / 2;
  const position = useSharedValue(isPublic ? 1 : 0);
  const scale = useSharedValue(1);
  const droppedAt = useSharedValue(0);
  useEffect(() => position.set(withSpring(isPublic ? 1 : 0, SPRING)), [isPublic, position]);

  const { send } = useActions(() => ({
    settle(isPublicWanted: boolean) {
      if (isPublicWanted !== isPublic) onChange(isPublicWanted ? PUBLIC : PRIVATE);
    },
  }));
  const drag = usePanGesture({
    [BROWSER_SCROLLING]: "pan-y",
    activeOffsetX: [-8, 8],
    onActivate: () => scale.set(withTiming(0.96, SCALING)),
    onUpdate: ({ translationX }) =>
      position.set(Math.min(1, Math.max(0, (isPublic ? 1 : 0) + translationX / travel))),
    onDeactivate: ({ velocityX }) => {
      scale.set(withTiming(1, SCALING));
      const isFast = Math.abs(velocityX) > SWIPE_VELOCITY;
      const isPublicWanted = isFast ? velocityX > 0 : position.get() > 0.5;
      position.set(withSpring(isPublicWanted ? 1 : 0, SPRING));
      droppedAt.set(Date.now());
      // At once, and not when the knob has come to rest: who then saves must get what they see.
      scheduleOnRN(send.settle, isPublicWanted);
    },
  });
  const knobStyle = useAnimatedStyle(() => ({
    transform: [{ translateX: position.get() * travel }, { scale: scale.get() }],
  }));

  return (
    <GestureDetector gesture={drag}>
      <Box gap="space-8">
        <Touchable
          accessibilityRole="switch"
          accessibilityLabel={t("ProductLists.NameSheet.Public")}
          accessibilityHint={t("ProductLists.NameSheet.PublicDescription")}
          accessibilityState={{ checked: isPublic }}
          onPress={() => {
            // A browser also takes the end of a mouse's drag for a press.
            if (Date.now() - droppedAt.get() > 100) send.settle(!isPublic);
          }}
        >
          <HStack
            borderRadius="radius-max"
            backgroundColor="bg-fill-secondary"
            style={{ padding: PADDING }}
            onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}
          >
            <ReanimatedElevatedBox
              shadow="xs"
              position="absolute"
              borderRadius="radius-max"
              width={travel}
              style={[{ top: PADDING, bottom: PADDING, left: PADDING }, knobStyle]}
            />
            <Side icon="lock-filled" text={t("ProductLists.NameSheet.Private")} isChosen={!isPublic} />
            <Side icon="globe" text={t("ProductLists.NameSheet.Public")} isChosen={isPublic} />
          </HStack>
        </Touchable>
        <Text variant="caption" color="text-tertiary" textAlign="center">
          {t(`ProductLists.NameSheet.${isPublic ? "PublicDescription" : "PrivateDescription"}`)}
        </Text>
      </Box>
    </GestureDetector>
  );
}

function Side({ icon, text, isChosen }: { icon: IconName; text: string; isChosen: boolean }) {
  const color = isChosen ? "text" : "text-tertiary";
  return (
    <HStack flex={1} gap="space-6" alignItems="center" justifyContent="center" paddingVertical="space-10">
      <Icon name={icon} size="s" color={color} />
      <Text variant="buttonMedium" color={color} numberOfLines={1} flexShrink={1}>
        {text}
      </Text>
    </HStack>
  );
}
