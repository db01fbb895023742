import type { ReactElement, ReactNode } from "react";
import { type ImageSourcePropType, Platform } from "react-native";
import { t } from "@/core/i18n/translator";
import { Box, type BoxProps } from "@/shared/components/box/Box";
import { ElevatedBox } from "@/shared/components/box/ElevatedBox";
import { Icon } from "@/shared/components/icons/Icon";
import type { IconSize } from "@/shared/components/icons/sizes";
import type { IconName } from "@/shared/components/icons/types";
import { PlainImageBox } from "@/shared/components/images/PlainImageBox";
import { HIT_SLOP_16 } from "@/shared/components/layout/metrics";
import { Text } from "@/shared/components/text/Text";
import type { ColorToken } from "@/shared/components/theme/theme";
import { ConditionalTouchable } from "@/shared/components/touchable/ConditionalTouchable";
import { Touchable } from "@/shared/components/touchable/Touchable";
import { iOSAccessibilityActions } from "./accessibilityActions";
import { type BannerCallToAction, BannerPromptActions } from "./BannerPromptActions";
import { type BannerVariant, bannerVariants } from "./bannerVariants";

export interface BannerProps extends Omit<BoxProps, "children" | "accessibilityHint"> {
  title?: string;
  /** An element keeps its own look. */
  text?: string | ReactElement;
  variant?: BannerVariant;
  hideChevron?: boolean;
  chevronColor?: ColorToken;
  /** Shows a button that closes the banner. */
  onClose?: () => void;
  /** Makes the whole banner pressable. */
  onBannerPress?: () => void;
  bannerPressLabel?: string;
  accessibilityHint?: string;
  ctaButton?: BannerCallToAction;
  /** A picture that comes with the app. */
  thumbnailImage?: ImageSourcePropType;
  /** Points. */
  thumbnailSize?: number;
  /** A drawing in place of a picture. */
  thumbnail?: ReactNode;
  /** In place of both. */
  iconProps?: { name: IconName; color?: ColorToken; wrapperColor?: ColorToken; size?: IconSize };
  hideShadowsAndroid?: boolean;
  /** Of the pressable area; `testID` is the banner's. */
  buttonTestID?: string;
}

export function Banner({
  title,
  text,
  variant = "primary",
  hideChevron = false,
  chevronColor,
  onClose,
  onBannerPress,
  bannerPressLabel,
  accessibilityHint,
  ctaButton,
  thumbnailImage,
  thumbnailSize = 40,
  thumbnail,
  iconProps,
  hideShadowsAndroid = false,
  buttonTestID,
  ...box
}: BannerProps) {
  const look = bannerVariants[variant];
  const { shadow, ...container } = { shadow: undefined, ...look.container };
  const closeLabel = t("BannerPrompt.CloseA11yLabel");
  const actions = [
    ...(onClose ? [{ action: "close", accessibilityLabel: closeLabel }] : []),
    ...(ctaButton
      ? [{ action: "cta", accessibilityLabel: ctaButton.accessibilityLabel ?? ctaButton.text }]
      : []),
  ];
  const spokenActions =
    Platform.OS === "ios" && onBannerPress
      ? iOSAccessibilityActions(actions, { close: onClose, cta: ctaButton?.onPress })
      : undefined;

  return (
    <ElevatedBox
      borderRadius="radius-20"
      {...container}
      shadow={hideShadowsAndroid && Platform.OS === "android" ? undefined : shadow}
      {...box}
    >
      <ConditionalTouchable
        onPress={onBannerPress && (() => onBannerPress())}
        accessibilityLabel={bannerPressLabel}
        accessibilityHint={accessibilityHint}
        testID={buttonTestID}
        {...spokenActions}
      >
        <Box padding="card-padding">
          <Box flexDirection="row" alignItems="center" gap="space-12">
            {thumbnailImage ? (
              <PlainImageBox source={thumbnailImage} width={thumbnailSize} height={thumbnailSize} />
            ) : (
              (thumbnail ??
              (iconProps && (
                <Box
                  padding={iconProps.wrapperColor && "space-8"}
                  borderRadius="radius-max"
                  backgroundColor={iconProps.wrapperColor}
                >
                  <Icon
                    name={iconProps.name}
                    size={iconProps.size ?? "l"}
                    color={iconProps.color ?? look.mainIcon}
                  />
                </Box>
              )))
            )}
            <Box flex={1} gap="space-2">
              {!!title && (
                <Text variant="bodyTitleSmall" color={look.text}>
                  {title}
                </Text>
              )}
              {typeof text === "string" ? (
                <Text variant="bodySmall" color={look.text}>
                  {text}
                </Text>
              ) : (
                text
              )}
            </Box>
            {!hideChevron && onBannerPress && (
              <Icon name="bold-right-chevron" size="m" color={chevronColor ?? look.chevronIcon} />
            )}
            {onClose && (
              <Touchable
                borderless
                hitSlop={HIT_SLOP_16}
                accessibilityLabel={closeLabel}
                onPress={() => onClose()}
              >
                <Icon name="cross-bold" size="m" color={look.closeIcon} />
              </Touchable>
            )}
          </Box>
          <BannerPromptActions ctaButton={ctaButton} variant={variant} />
        </Box>
      </ConditionalTouchable>
    </ElevatedBox>
  );
}
