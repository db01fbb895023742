import { t } from "@/core/i18n/translator";
import { Box } from "@/shared/components/box/Box";
import { Button } from "@/shared/components/buttons/Button";
import { Icon } from "@/shared/components/icons/Icon";
import { HStack } from "@/shared/components/layout/Stack";
import { Text } from "@/shared/components/text/Text";
import type { AccountCardType } from "./accountCardTypes";

interface Props {
  cardType: AccountCardType;
  email: string;
  onRemove?: () => void;
  onRemoveTestId?: string;
  /** The server is at it. */
  isRemoving?: boolean;
  /** Has a line above it. */
  bordered?: boolean;
}

export const AccountCard = ({ cardType, email, onRemove, onRemoveTestId, isRemoving, bordered }: Props) => (
  <Box {...(bordered && { marginTop: "space-8", borderTopWidth: 1, borderColor: "border-tertiary" })}>
    <HStack minHeight={58} alignItems="center" gap="space-12">
      <Box width={26} alignItems="center">
        <Icon name={cardType.iconName} sizeInPixels={cardType.size} />
      </Box>
      <Box flex={1}>
        <Text variant="bodyTitleSmall">{cardType.title}</Text>
        <Text variant="bodySmall" color="text-secondary" numberOfLines={2}>
          {email}
        </Text>
      </Box>
      {onRemove && (
        <Button
          variant="outlined"
          isCircular
          icon={<Icon name="delete" />}
          accessibilityLabel={t("ProgressiveOnboarding.AutoImportOrdersProfile.RemoveA11yLabel", {
            account: cardType.title,
          })}
          testID={onRemoveTestId}
          loading={isRemoving}
          onPress={onRemove}
        />
      )}
    </HStack>
  </Box>
);
