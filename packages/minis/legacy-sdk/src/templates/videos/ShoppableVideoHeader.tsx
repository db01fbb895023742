import {
  Box,
  IconButton,
  PlaceholderBox,
  PressableAnimated,
  ReanimatedBox,
  TEXT_ENTERING_ANIMATION,
  Text,
} from "@app/minis-sdk";
import { useEffect, useState } from "react";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import { whenIdle } from "@/core/lib/whenIdle";
import { Avatar } from "../../basics/Avatar";

interface Props {
  loading: boolean;
  storeInfo?: { name?: string | null; logoImage?: { url: string } | null } | null;
  isMuted: boolean;
  onMutePress: () => void;
  /** On the store. */
  onPress?: () => void;
}

/** Above this, something is cut out of the screen's top. */
const STATUS_BAR_HEIGHT = 24;

/** A film's store, and the switch for the sound of all films. */
export function ShoppableVideoHeader({ loading, storeInfo, isMuted, onMutePress, onPress }: Props) {
  const { top } = useSafeAreaInsets();
  const isIdle = useIsIdle();
  const store = loading ? null : storeInfo;
  const padding = top === 0 ? "s" : top <= STATUS_BAR_HEIGHT ? "xs" : "none";
  return (
    <PressableAnimated
      accessibilityRole="button"
      accessibilityLabel={store?.name ?? undefined}
      bounceOnPress={false}
      onPress={onPress}
    >
      <Box flexDirection="row" alignItems="center" paddingVertical={padding} paddingHorizontal="s">
        <Box marginLeft="xxs">
          {store ? (
            <Avatar
              size="medium"
              color="border-image"
              source={store.logoImage ? { uri: store.logoImage.url } : null}
              title={store.name ?? ""}
            />
          ) : (
            <PlaceholderBox
              width={49}
              height={49}
              borderRadius="l"
              backgroundColor="backgrounds-placeholder"
              marginEnd="xxs"
            />
          )}
        </Box>
        <Box flex={1} alignItems="flex-start" marginRight="s">
          {store && isIdle ? (
            <ReanimatedBox maxWidth="100%" entering={TEXT_ENTERING_ANIMATION}>
              <Text
                variant="bodyTitleLarge"
                fontWeight="500"
                color="foregrounds-contrasting"
                numberOfLines={1}
              >
                {store.name}
              </Text>
            </ReanimatedBox>
          ) : (
            <PlaceholderBox isText width={124} height={22} borderRadius="s100" />
          )}
        </Box>
        <IconButton
          variant="overlay"
          name={isMuted ? "volume-off" : "volume-full"}
          accessibilityLabel="Toggle mute"
          testID="mute-button"
          onPress={onMutePress}
        />
      </Box>
    </PressableAnimated>
  );
}

/** True once the app has come to rest after the first drawing: until then, a moving text would stutter. */
function useIsIdle() {
  const [isIdle, setIdle] = useState(false);
  useEffect(() => whenIdle(() => setIdle(true)), []);
  return isIdle;
}
