/*
 * Draws a picture with a line of text and an icon along its bottom edge, all of it one press
 * target. The outer component gets openMiniViewer from the bridge hook and puts the providers
 * around the view; the view takes its press handler as a prop and knows nothing of the bridge. The
 * defaults for icon, resize mode and ratio are set in the view alone, and the outer component
 * passes its props on as they are.
 */
import { Box, Icon, type IconName, PressableAnimated, type ResizeMode, Text } from "@app/minis-sdk";
import { useWindowDimensions } from "react-native";
import { ImageBox } from "../../basics/ImageBox";
import { resizeImage } from "../../basics/resizeImage";
import { useExtensionTovoActions } from "../../bridge/useTovoActions";
import { ExtensionProviders } from "../ExtensionProviders";

interface MarketingCardProps {
  image: { url: string };
  actionText: string;
  /** Default "arrow-right". */
  iconName?: IconName;
  /** Of the picture. Default "cover". */
  resizeMode?: ResizeMode;
  /** Its width by its height. Default 2. */
  aspectRatio?: number;
}

/** A picture with a few words on it that opens the mini. */
export function MarketingCard(props: MarketingCardProps) {
  const { openMiniViewer } = useExtensionTovoActions();
  return (
    <ExtensionProviders>
      <MarketingCardView {...props} onPress={() => void openMiniViewer()} />
    </ExtensionProviders>
  );
}

interface ViewProps extends MarketingCardProps {
  onPress: () => void;
}

export function MarketingCardView({
  image,
  actionText,
  iconName = "arrow-right",
  resizeMode = "cover",
  aspectRatio = 2,
  onPress,
}: ViewProps) {
  // The card fills its parent and doesn't measure itself, so the picture is asked for at the width
  // of the window. The hook renders again when that changes, as on rotation.
  const { width } = useWindowDimensions();
  return (
    <PressableAnimated isListItem onPress={onPress}>
      <ImageBox
        source={{ uri: resizeImage(image.url, width) }}
        resizeMode={resizeMode}
        width="100%"
        aspectRatio={aspectRatio}
        justifyContent="flex-end"
        borderRadius="m"
        backgroundColor="backgrounds-placeholder"
      >
        <Box
          flexDirection="row"
          alignItems="center"
          justifyContent="space-between"
          gap="xs"
          marginHorizontal="s"
          marginBottom="s"
        >
          <Text variant="heroNormal" color="opaque-white" flexShrink={1} maxFontSizeMultiplier={1.3}>
            {actionText}
          </Text>
          <Icon name={iconName} size="m" color="opaque-white" />
        </Box>
      </ImageBox>
    </PressableAnimated>
  );
}
