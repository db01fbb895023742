import { useEffect } from "react";
import { t } from "@/core/i18n/translator";
import { useUserSatisfactionElementReportingContext } from "@/features/orders/survey/satisfactionContext";
import { canContact } from "@/features/store/contact/contactData";
import { useStoreContactSheet } from "@/features/store/contact/useStoreContactSheet";
import { Avatar } from "@/shared/components/avatar/Avatar";
import { HStack } from "@/shared/components/layout/Stack";
import { Text } from "@/shared/components/text/Text";
import { ConditionalTouchable } from "@/shared/components/touchable/ConditionalTouchable";
import type { ReceiptFragment } from "./receipt.generated";
import { SubSection } from "./SubSection";

interface Props {
  order: Pick<ReceiptFragment, "id" | "broker">;
  reze: NonNullable<ReceiptFragment["reze"]>;
  yPos: number;
}

/** Who sold it, and the way to reach them. */
export function RezeSection({ order: { id, broker }, reze, yPos }: Props) {
  const { reportElement } = useUserSatisfactionElementReportingContext();
  const showContactSheet = useStoreContactSheet(reze.id);
  const isContactable = canContact(reze.contacts);
  const elementId = broker?.id ?? "";
  useEffect(() => {
    if (!isContactable) return;
    const elementType = "contact_merchant";
    reportElement({ id: `${elementType}_${elementId}`, elementType, elementId, elementValue: 1, yPos });
  }, [isContactable, elementId, yPos, reportElement]);
  const reportLogo = (elementValue: 0 | 1) =>
    reportElement({
      id: `broker_logo_${elementId}`,
      elementType: "broker_logo",
      elementId,
      elementValue,
      yPos,
    });
  const name = reze.name ?? "";
  return (
    <SubSection
      id={`reze_section_${id}`}
      elementType="reze_section"
      yPos={yPos}
      title={t("OrderFirstOrderDetails.RezeSection.Title")}
    >
      <ConditionalTouchable
        accessibilityRole="button"
        accessibilityLabel={
          isContactable ? t("OrderFirstOrderDetails.RezeSection.RezeA11yLabel", { name }) : name
        }
        onPress={isContactable ? () => void showContactSheet() : undefined}
      >
        <HStack alignItems="center" gap="space-16">
          <Avatar
            size="s"
            image={reze.visualTheme?.logoImage}
            name={name}
            onLoadEnd={() => reportLogo(1)}
            onError={() => reportLogo(0)}
          />
          <Text variant="bodyTitleSmall" flex={1}>
            {name}
          </Text>
        </HStack>
      </ConditionalTouchable>
    </SubSection>
  );
}
