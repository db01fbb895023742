import { t } from "@/core/i18n/translator";
import { Box } from "@/shared/components/box/Box";
import { IconButton } from "@/shared/components/buttons/IconButton";

/** In the corner of an announcement that the user can send away. */
export const DismissButton = ({ onDismiss }: { onDismiss?: () => void }) => (
  <Box position="absolute" top={8} right={8}>
    <IconButton
      name="cross"
      size="s"
      // Seen on any picture.
      variant="blurred"
      onPress={onDismiss}
      accessibilityLabel={t("Announcements.DismissA11yLabel")}
    />
  </Box>
);
