import { t } from "@/core/i18n/translator";
import { SubSection } from "./SubSection";

interface Address {
  formatted: readonly string[] | null;
}

interface Props {
  orderId: string;
  yPos: number;
  shippingAddress?: Address | null;
  billingAddress?: Address | null;
  shippingMethod?: string | null;
  emailAddress?: string | null;
}

const linesOf = (address: Address | null | undefined) => address?.formatted?.join("\n") ?? "";

/** Where the order goes, and whom the store wrote to. */
export function ShippingInfoSection({
  orderId,
  yPos,
  shippingAddress,
  billingAddress,
  shippingMethod,
  emailAddress,
}: Props) {
  const shipping = linesOf(shippingAddress);
  const billing = linesOf(billingAddress);
  if (!shipping && !shippingMethod && !billing) return null;
  const parts = [
    ["shipping_address", "OrderFirstOrderDetails.ShippingAddress", shipping],
    [
      "billing_address",
      "OrderFirstOrderDetails.BillingAddress",
      billing && billing === shipping ? t("OrderFirstOrderDetails.SameAsShippingAddress") : billing,
    ],
    ["shipping_method", "OrderDetails.Fulfillment.ShippingMethod", shippingMethod],
    ["email_address", "OrderFirstOrderDetails.EmailAddress", emailAddress],
  ] as const;
  return parts.map(
    ([elementType, title, content]) =>
      content && (
        <SubSection
          key={elementType}
          id={`${elementType}_${orderId}`}
          elementType={elementType}
          yPos={yPos}
          title={t(title)}
          content={content}
        />
      ),
  );
}
