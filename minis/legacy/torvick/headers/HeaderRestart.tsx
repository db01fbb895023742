import { Box, IconButton, ImageBox, resizeImage, Text } from "@app/minis-legacy-sdk";
import { useAppContext } from "../AppContextProvider";
import { RESTART_ICON } from "../icons";
import { useRestartSheet } from "../sheets/useRestartSheet";
import { useProductTitle } from "../useProduct";

const THUMBNAIL_SIZE = 25;

/** What is tried on, and the way to begin anew. */
export function HeaderRestart({ disableStartOver = false }: { disableStartOver?: boolean }) {
  const { imageUrl } = useAppContext().selectedImageAndId;
  const openRestartSheet = useRestartSheet();
  return (
    <Box flexDirection="row" alignItems="center" gap="s">
      <Box flex={1} gap="xxs">
        <Text accessibilityRole="header" variant="headerBold">
          Virtual try-on
        </Text>
        <Box flexDirection="row" alignItems="center" gap="xs">
          <ImageBox
            source={imageUrl ? { uri: resizeImage(imageUrl, THUMBNAIL_SIZE) } : undefined}
            width={THUMBNAIL_SIZE}
            height={THUMBNAIL_SIZE}
            borderRadius="xs"
          />
          <Text variant="bodySmall" color="foregrounds-subdued" numberOfLines={1} flexShrink={1}>
            {useProductTitle()}
          </Text>
        </Box>
      </Box>
      <IconButton
        name={RESTART_ICON}
        accessibilityLabel="Start Over"
        disabled={disableStartOver}
        onPress={openRestartSheet}
      />
    </Box>
  );
}
