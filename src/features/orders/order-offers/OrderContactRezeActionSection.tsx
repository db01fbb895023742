import { t } from "@/core/i18n/translator";
import { useFeedTracking } from "@/features/feed/legacy/tracking";
import { ElementValueReportingWrapper } from "@/features/orders/line-item/ElementValueReportingWrapper";
import { ActionItem } from "@/features/orders/order-page/ActionItem";
import { canContact } from "@/features/store/contact/contactData";
import { useStoreContactSheet } from "@/features/store/contact/useStoreContactSheet";
import type { OrderContactSectionFragment } from "./orderOffers.generated";

interface Props {
  section: OrderContactSectionFragment & { id: string };
  sectionYPosition: number;
}

/** Leads to the ways to reach the merchant, when there are any. */
export function OrderContactRezeActionSection({ section, sectionYPosition }: Props) {
  const { entityPressed } = useFeedTracking();
  const reze = section.order?.reze;
  const showContactSheet = useStoreContactSheet(reze?.id);
  if (!reze || !canContact(reze.contacts)) return null;
  return (
    <ElementValueReportingWrapper
      id={`contact_merchant_${section.id}`}
      elementType="contact_merchant"
      elementValue={1}
      elementId={section.order?.broker?.id ?? ""}
      yPos={sectionYPosition}
    >
      <ActionItem
        label={t("OrderManagement.OrderContactRezeActionSection.Title", { rezeName: reze.name })}
        icon={section.icon}
        onPress={() => {
          entityPressed();
          void showContactSheet();
        }}
      />
    </ElementValueReportingWrapper>
  );
}
