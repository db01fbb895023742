import { t } from "@/core/i18n/translator";
import { getProductListFromSubject, getRezeFromSubject } from "@/features/feed/backgrounds/subject";
import { useFeed } from "@/features/feed/context/FeedContext";
import { useFeedSectionContext } from "@/features/feed/context/sectionContext";
import type { HeaderAction } from "@/features/feed/serverTypes";
import { OverflowButton } from "@/navigation/chrome/OverflowButton";

/** Opens the section's menu, which is about its store or its product list. */
export function HeaderOverflowAction({ action }: { action: HeaderAction<"OverflowAction"> }) {
  const { showSectionSheet } = useFeed().sectionActions;
  const { sectionId: id, sectionFormat: typename, subject } = useFeedSectionContext().trackingValues;

  const press = () => {
    const reze = getRezeFromSubject(subject);
    const productList = getProductListFromSubject(subject);
    if (reze) showSectionSheet({ id, typename, reze });
    else if (productList) showSectionSheet({ id, typename, productList });
  };
  return (
    <OverflowButton
      accessibilityLabel={action.label ?? ""}
      accessibilityHint={t("Products.HeaderIconA11yLabel")}
      iconSize="l"
      onPress={press}
    />
  );
}
