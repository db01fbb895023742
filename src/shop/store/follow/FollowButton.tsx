import type { ComponentProps } from "react";
import type { StyleProp, ViewStyle } from "react-native";
import type { FollowAction } from "@/analytics/buyerEvents/actions";
import { t } from "@/core/i18n/translator";
import { playImpact } from "@/platform/haptics";
import { ReanimatedBox } from "@/shared/components/box/ReanimatedBox";
import type { ImageRecord } from "@/shared/components/images/imageRecord";
import { Text } from "@/shared/components/text/Text";
import { useToast } from "@/shared/components/toast/useToast";
import { Touchable } from "@/shared/components/touchable/Touchable";
import type { TouchableProps } from "@/shared/components/touchable/types";
import { BUTTON_HEIGHT, type FollowButtonVariant, useFollowButtonStyle } from "./useFollowButtonStyle";
import { useFollowReze } from "./useFollowReze";

interface FollowButtonProps extends Pick<TouchableProps, "hitSlop" | "testID"> {
  rezeId: string;
  /** The store's logo. */
  rezeImage?: ImageRecord | null;
  followedByMe: boolean;
  /** Called once the server has accepted, for the report. */
  onFollowPress: (action: FollowAction, rezeId: string) => void;
  variant?: FollowButtonVariant;
  /** Narrower, for rows of a list. */
  size?: "compact";
  /** A colour value, in place of the variant's. */
  backgroundColor?: string;
  /** Of the pill. */
  containerStyle?: StyleProp<ViewStyle>;
  /** Default 1.5, so that the text stays inside. */
  maxFontSizeMultiplier?: number;
}

/** Follows a store, or unfollows it. */
export const FollowButton = (props: FollowButtonProps) => (
  // Lists hand their rows other stores while they scroll: those don't fade from the look of the one before.
  <Button key={props.rezeId} {...props} />
);

function Button({
  rezeId,
  rezeImage,
  followedByMe,
  onFollowPress,
  variant = "default",
  size,
  backgroundColor,
  containerStyle,
  maxFontSizeMultiplier = 1.5,
  ...touchable
}: FollowButtonProps) {
  const { showErrorWithNetworkCheck } = useToast();
  const { localIsFollowing, toggleFollow } = useFollowReze({
    id: rezeId,
    rezeImage,
    followedByMe,
    onFollowStatusChange: onFollowPress,
  });
  const look = useFollowButtonStyle({ variant, isFollowing: localIsFollowing, backgroundColor });

  const press = () => {
    playImpact("light");
    look.bounce();
    toggleFollow().catch(() => showErrorWithNetworkCheck());
  };

  const text = {
    variant: "buttonSmall",
    numberOfLines: 1,
    textAlign: "center",
    maxFontSizeMultiplier,
  } as const satisfies ComponentProps<typeof Text>;
  return (
    <Touchable
      {...touchable}
      feedback="opacity"
      onPress={press}
      accessibilityLabel={t(localIsFollowing ? "Store.FollowButton.Following" : "Store.FollowButton.Follow")}
    >
      <ReanimatedBox
        height={BUTTON_HEIGHT}
        justifyContent="center"
        paddingHorizontal={size === "compact" ? "space-12" : "space-16"}
        borderRadius="radius-max"
        borderWidth={1}
        style={[look.buttonStyle, containerStyle]}
      >
        {/* One over the other, so that the button is as wide as the longer one. */}
        <ReanimatedBox height={LABEL_HEIGHT} justifyContent="center" style={look.followLabelStyle}>
          <Text {...text} color={look.followColor}>
            {t("Store.FollowButton.Follow")}
          </Text>
        </ReanimatedBox>
        <ReanimatedBox
          height={LABEL_HEIGHT}
          justifyContent="center"
          style={[{ marginTop: -LABEL_HEIGHT }, look.followingLabelStyle]}
        >
          <Text {...text} color={look.followingColor}>
            {t("Store.FollowButton.Following")}
          </Text>
        </ReanimatedBox>
      </ReanimatedBox>
    </Touchable>
  );
}

/** Inside the border. */
const LABEL_HEIGHT = BUTTON_HEIGHT - 2;
