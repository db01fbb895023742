import { useEffect } from "react";
import { useAnimatedStyle, useSharedValue, withSpring } from "react-native-reanimated";
import { t } from "@/core/i18n/translator";
import { ariaState } from "@/shared/components/accessibility/ariaState";
import { ReanimatedBox } from "@/shared/components/box/ReanimatedBox";
import { Icon } from "@/shared/components/icons/Icon";
import { HStack } from "@/shared/components/layout/Stack";
import { Text } from "@/shared/components/text/Text";
import { Touchable } from "@/shared/components/touchable/Touchable";

interface Props {
  title: string;
  isOpen: boolean;
  toggleShow: (open: boolean) => void;
}

/** The heading of the older notifications, which shows and hides them. */
export function OlderNotificationsHeader({ title, isOpen, toggleShow }: Props) {
  const turn = useSharedValue(isOpen ? 180 : 0);
  useEffect(() => {
    turn.set(withSpring(isOpen ? 180 : 0, { overshootClamping: true }));
  }, [isOpen, turn]);
  const style = useAnimatedStyle(() => ({ transform: [{ rotate: `${turn.get()}deg` }] }));
  const state = { expanded: isOpen };
  return (
    <Touchable
      accessibilityLabel={title}
      accessibilityState={state}
      {...ariaState(state)}
      onPress={() => toggleShow(!isOpen)}
    >
      <HStack
        alignItems="center"
        gap="space-4"
        paddingHorizontal="screen-margin"
        paddingTop="space-20"
        paddingBottom="space-12"
      >
        <Text variant="buttonMedium">{t("NotificationsCenter.OlderGroupTitle")}</Text>
        <ReanimatedBox style={style}>
          <Icon name="down-chevron" size="s" color="text" />
        </ReanimatedBox>
      </HStack>
    </Touchable>
  );
}
