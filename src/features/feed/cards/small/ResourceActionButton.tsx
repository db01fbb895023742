import { t } from "@/core/i18n/translator";
import type { ResourceAction } from "@/features/feed/serverTypes";
import { useFeedAction } from "@/features/feed/useFeedAction";
import { Button } from "@/shared/components/buttons/Button";
import { IconButton } from "@/shared/components/buttons/IconButton";
import { serverButtonMap } from "@/shared/components/buttons/serverButtonMap";
import type { IconName } from "@/shared/components/icons/types";

interface Props {
  action: ResourceAction | null | undefined;
  buttonType: "icon" | "text";
  iconName?: IconName;
  /** Reports the press. */
  pressEvent: () => void;
}

/** A server link as a button; nothing for a link that the app can't open. */
export function ResourceActionButton({ action, buttonType, iconName = "arrow-right", pressEvent }: Props) {
  const feedAction = useFeedAction({ action, reportPressEvent: pressEvent });
  if (!feedAction) return null;
  const { text } = feedAction;
  const press = () => feedAction.onPress();

  if (buttonType === "icon") {
    return (
      <IconButton
        size="m"
        variant="blurred"
        name={iconName}
        onPress={press}
        accessibilityLabel={t("SectionFooter.ActionA11yLabel", { sectionFooterTitle: text })}
        accessibilityHint={t("SectionFooter.ActionA11yHint", { title: text })}
      />
    );
  }
  return (
    <Button
      size="m"
      variant={serverButtonMap[action?.variant ?? "TERTIARY"]}
      text={text}
      accessibilityLabel={text}
      onPress={press}
    />
  );
}
