import { t } from "@/core/i18n/translator";
import { Button, type ButtonProps } from "@/shared/components/buttons/Button";
import { Icon } from "@/shared/components/icons/Icon";
import { HStack } from "@/shared/components/layout/Stack";

interface Props {
  onTogglePress: () => void;
  onClearAllPress: () => void;
}

export const NotificationStackHeader = ({ onTogglePress, onClearAllPress }: Props) => (
  <HStack justifyContent="space-between" flexWrap="wrap" gap="space-8" paddingBottom="space-8">
    <HeaderButton
      text={t("NotificationStack.HideButtonLabel")}
      icon={<Icon name="down-chevron" />}
      onPress={onTogglePress}
    />
    <HeaderButton
      text={t("NotificationStack.ClearAllButtonLabel")}
      icon={<Icon name="cross" />}
      onPress={onClearAllPress}
    />
  </HStack>
);

const HeaderButton = (props: ButtonProps) => (
  <Button variant="tertiary" size="m" isCircular iconMargin="space-4" {...props} />
);
