import { useEffect, useState } from "react";
import { Easing, useAnimatedStyle, useSharedValue, withDelay, withTiming } from "react-native-reanimated";
import { useActions } from "@/core/state/hooks";
import { ReanimatedBox } from "@/shared/components/box/ReanimatedBox";
import { Icon } from "@/shared/components/icons/Icon";
import { FastImageBox } from "@/shared/components/images/FastImageBox";
import { PackageDrawing } from "@/shop/orders/PackageDrawing";
import { useOnboardingAsset } from "../flow/onboardingAssets";

interface Props {
  /** Of the user's order, for the first box. */
  imageUrl?: string;
  first?: boolean;
  /** Of its row. */
  last?: boolean;
  /** Counted from 1. The server can have a picture for each. */
  imageIndex: number;
  isPlaying: boolean;
  /** Its picture is there, or never comes. Can be called more than once. */
  onReady?: () => void;
  /** Milliseconds. */
  delay?: number;
}

export const CARDBOARD_BOX_HEIGHT = 80;

const APPEARING = { duration: 250, easing: Easing.bezier(0.11, 0.84, 0.38, 1) };

/** One of the packages that appear one after the other, the first with what the user has bought. */
export function CardboardBox({
  imageUrl,
  first = false,
  last = false,
  imageIndex,
  isPlaying,
  onReady,
  delay = 0,
}: Props) {
  const asset = useOnboardingAsset(`box_image_${imageIndex}`);
  const [failedUrl, setFailedUrl] = useState<string>();
  const url = asset ?? (first ? imageUrl : undefined);
  const isDrawn = !url || url === failedUrl;

  const { send } = useActions(() => ({ ready: () => onReady?.() }));
  useEffect(() => {
    if (isDrawn) send.ready();
  }, [isDrawn, send]);

  const progress = useSharedValue(0);
  useEffect(() => {
    if (isPlaying) progress.set(withDelay(delay, withTiming(1, APPEARING)));
  }, [isPlaying, delay, progress]);
  const style = useAnimatedStyle(() => ({
    opacity: progress.get(),
    transform: [{ scale: progress.get() }],
  }));

  return (
    <ReanimatedBox
      width={CARDBOARD_BOX_HEIGHT}
      height={CARDBOARD_BOX_HEIGHT}
      marginRight={last ? undefined : "space-24"}
      overflow="hidden"
      style={[{ borderRadius: 18 }, style]}
    >
      {isDrawn ? (
        first ? (
          <SampleOrderPicture />
        ) : (
          <PackageDrawing size={CARDBOARD_BOX_HEIGHT} />
        )
      ) : (
        <FastImageBox
          source={{ uri: url }}
          width="100%"
          height="100%"
          borderRadius={first ? "radius-8" : undefined}
          onLoad={send.ready}
          onError={() => setFailedUrl(url)}
        />
      )}
    </ReanimatedBox>
  );
}

/** What could be in a package. */
const SampleOrderPicture = () => (
  <ReanimatedBox
    flex={1}
    alignItems="center"
    justifyContent="center"
    borderRadius="radius-8"
    backgroundColor="bg-fill-brand-tertiary"
  >
    <Icon name="gift" sizeInPixels={44} color="text-brand" />
  </ReanimatedBox>
);
