import { t } from "@/core/i18n/translator";
import { ListSheet } from "@/shared/components/sheets/ListSheet";
import type { SpotlightAction } from "./spotlightContext";

interface Props {
  actions: readonly SpotlightAction[];
  dismiss: () => void;
}

/** A card's actions for very large text, and for cards that can't be lifted. */
export function SpotlightSheet({ actions, dismiss }: Props) {
  const rows = actions.map(({ icon, text, color, onPress }) => ({
    text,
    color,
    iconName: icon,
    iconColor: color,
    onPress() {
      onPress();
      dismiss();
    },
  }));
  return (
    <ListSheet
      isVisible
      closeSheet={dismiss}
      header={{ title: t("Feed.RecommendationFeedback.InitialSheetTitle") }}
      listData={rows}
    />
  );
}
