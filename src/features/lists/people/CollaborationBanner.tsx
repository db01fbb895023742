import { t } from "@/core/i18n/translator";
import { Box } from "@/shared/components/box/Box";
import { ElevatedBox } from "@/shared/components/box/ElevatedBox";
import { Button } from "@/shared/components/buttons/Button";
import { Icon } from "@/shared/components/icons/Icon";
import { Text } from "@/shared/components/text/Text";
import { Touchable } from "@/shared/components/touchable/Touchable";

interface Props {
  onInvitePress: () => void;
  onDismiss: () => void;
}

/** Tells once that a list can be shared. */
export const CollaborationBanner = ({ onInvitePress, onDismiss }: Props) => (
  <ElevatedBox
    shadow="s"
    marginHorizontal="screen-margin"
    marginBottom="space-16"
    padding="space-16"
    gap="space-4"
    alignItems="flex-start"
    borderRadius="radius-20"
    backgroundColor="bg-fill-float"
  >
    <Text variant="bodyTitleLarge" paddingRight="space-32">
      {t("ProductLists.CollaborationBanner.Title")}
    </Text>
    <Text variant="bodySmall" color="text-secondary" paddingBottom="space-12">
      {t("ProductLists.CollaborationBanner.Description")}
    </Text>
    <Button size="m" text={t("ProductLists.CollaborationBanner.InviteButton")} onPress={onInvitePress} />
    <Box position="absolute" style={{ top: 16, right: 16 }}>
      <Touchable
        accessibilityRole="button"
        accessibilityLabel={t("ProductLists.CollaborationBanner.DismissA11yLabel")}
        hitSlop={8}
        onPress={onDismiss}
      >
        <Icon name="cross" size="s" color="text-tertiary" />
      </Touchable>
    </Box>
  </ElevatedBox>
);
