import type { ReactElement } from "react";
import type { StyleProp, ViewStyle } from "react-native";
import { Avatar } from "@/shared/components/avatar/Avatar";
import { avatarSize } from "@/shared/components/avatar/avatarSizes";
import { MerchantAvatar } from "@/shared/components/avatar/MerchantAvatar";
import { Box } from "@/shared/components/box/Box";
import { FastImageBox } from "@/shared/components/images/FastImageBox";
import type { ImageRecord } from "@/shared/components/images/imageRecord";
import { Text } from "@/shared/components/text/Text";
import type { TextVariant } from "@/shared/components/theme/theme";
import { SheetCloseButton } from "./SheetCloseButton";

export interface SheetHeaderProps {
  title?: string | ReactElement;
  titleNumLines?: number;
  titleTextVariant?: TextVariant;
  titleContainerStyle?: StyleProp<ViewStyle>;
  subtitle?: string | ReactElement;
  /** The logo of the store that the title names. */
  avatarImage?: ImageRecord | null;
  showTovoCash?: boolean;
  /** The address of a small picture, when there is no `avatarImage`. */
  imageUri?: string | null;
  onClose?: () => void;
}

export function SheetHeader({
  title,
  titleNumLines,
  subtitle,
  avatarImage,
  showTovoCash,
  imageUri,
  onClose,
  ...styles
}: SheetHeaderProps) {
  const imageHeight = avatarImage ? avatarSize.m : imageUri ? avatarSize.s : 0;
  const variant = styles.titleTextVariant ?? (imageHeight ? "bodyTitleSmall" : "sectionTitle");

  return (
    <Box flexDirection="row" alignItems="flex-start" paddingLeft="screen-margin">
      {imageHeight > 0 && (
        <Box paddingTop="space-24" marginRight="space-8">
          {avatarImage && showTovoCash && typeof title === "string" ? (
            <MerchantAvatar image={avatarImage} rezeName={title} showTovoCash />
          ) : avatarImage ? (
            <Avatar image={avatarImage} name={typeof title === "string" ? title : undefined} />
          ) : (
            <FastImageBox
              source={{ uri: imageUri ?? undefined }}
              width={imageHeight}
              height={imageHeight}
              borderRadius="radius-8"
            />
          )}
        </Box>
      )}
      <Box flex={1} paddingTop="space-24" paddingBottom="space-16" style={styles.titleContainerStyle}>
        <Box minHeight={imageHeight} justifyContent="center">
          {typeof title !== "string" ? (
            title
          ) : (
            <Text
              variant={variant}
              textAlign="left"
              numberOfLines={titleNumLines}
              ellipsizeMode="tail"
              accessibilityRole="header"
            >
              {title}
            </Text>
          )}
          {!!subtitle && (
            <Box marginTop={imageHeight ? "space-2" : "space-4"}>
              {typeof subtitle !== "string" ? (
                subtitle
              ) : (
                <Text variant="bodyTitleSmall" color="text-tertiary">
                  {subtitle}
                </Text>
              )}
            </Box>
          )}
        </Box>
      </Box>
      {onClose && (
        <Box
          testID="SheetHeaderRight"
          flexDirection="row"
          padding="space-24"
          paddingRight="screen-margin"
          paddingBottom="space-16"
        >
          <SheetCloseButton testID="SheetHeaderClose" onClose={onClose} />
        </Box>
      )}
    </Box>
  );
}
