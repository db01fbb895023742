import { t } from "@/core/i18n/translator";
import { DELIVERY_CARD_LOOK } from "@/features/deliveries/screen/cardLook";
import { Box } from "@/shared/components/box/Box";
import type { IconName } from "@/shared/components/icons/types";
import { HStack } from "@/shared/components/layout/Stack";
import { Text } from "@/shared/components/text/Text";
import { DeliveryBannerIcon } from "./DeliveryBannerIcon";
import type { DeliveryNoticesFragment } from "./deliveryBanners.generated";

type Demand = [icon: IconName, text: string];

const signatures: Record<string, string> = {
  SIGNATURE_REQUIRED: "SignatureRequired",
  ADULT_SIGNATURE_REQUIRED: "AdultSignatureRequired",
};
const ages: Record<string, number> = {
  SIXTEEN_PLUS: 16,
  EIGHTEEN_PLUS: 18,
  NINETEEN_PLUS: 19,
  TWENTY_ONE_PLUS: 21,
};

/** What the carrier asks of whoever takes the package. */
export function DeliveryAttributesBanner({
  delivery: { attributes },
}: {
  delivery: DeliveryNoticesFragment;
}) {
  if (!attributes) return null;
  const { signatureRequirement, proofOfAge, noNeighborDelivery, namedRecipient, insured, idRequired } =
    attributes;
  const signature = signatureRequirement && signatures[signatureRequirement];
  const age = proofOfAge && ages[proofOfAge];
  const text = (name: string, values?: Record<string, unknown>) =>
    t(`DeliveryAttributes.${name}.Text`, values);
  const demands = [
    signature && ["signature", text(`DeliverySignatureRequirement.${signature}`)],
    age && ["user-checked", text("ProofOfAge", { age })],
    noNeighborDelivery && ["user-crossed", text("NoNeighborDelivery")],
    namedRecipient && ["user-checked", text("NamedRecipient")],
    insured && ["privacy-shield", text("Insured")],
    idRequired && ["user-checked", text("IdRequired")],
  ].filter(Boolean) as Demand[];
  if (!demands.length) return null;
  return (
    <Box {...DELIVERY_CARD_LOOK} padding="space-16" gap="space-12" testID="DeliveryAttributesBanner">
      {demands.map(([icon, label]) => (
        <HStack key={label} alignItems="center" gap="space-12">
          <DeliveryBannerIcon name={icon} />
          <Text variant="bodySmall" flexShrink={1}>
            {label}
          </Text>
        </HStack>
      ))}
    </Box>
  );
}
