import { t } from "@/core/i18n/translator";
import { SERVER_ICON_MAP } from "@/features/feed/nodes/serverStyles";
import type { AnnouncementCardButton, ResourceAction } from "@/features/feed/serverTypes";
import { Button } from "@/shared/components/buttons/Button";
import { Icon } from "@/shared/components/icons/Icon";

interface Props {
  button: AnnouncementCardButton;
  onPress: (text: string | undefined, action: ResourceAction | null | undefined) => void;
}

export function FeedAnnouncementCardButton({ button: { text, icon, action }, onPress }: Props) {
  const iconName = icon ? SERVER_ICON_MAP[icon] : undefined;
  return (
    <Button
      testID="FEED_ANNOUNCEMENT_CARD_BUTTON"
      variant="primary-subdued"
      text={text ?? undefined}
      icon={iconName && <Icon name={iconName} size="m" color="text-fixed-dark" />}
      iconMargin="space-8"
      accessibilityRole="link"
      accessibilityLabel={t("Announcements.ButtonA11yLabel", { text: text ?? "" })}
      onPress={() => onPress(text ?? undefined, action)}
    />
  );
}
