import { accessibilityParams } from "@/core/lib/hideFromAccessibility";
import { ResourceActionButton } from "@/features/feed/cards/small/ResourceActionButton";
import { useFeedSectionContext } from "@/features/feed/context/sectionContext";
import type { SectionFooterProps } from "@/features/feed/registry";
import type { FooterAction } from "@/features/feed/serverTypes";
import { useFeedTracking } from "@/features/feed/tracking/useFeedTracking";
import { isProductVariantSubject } from "@/features/feed/vocabulary/sections";
import { HStack } from "@/shared/components/layout/Stack";
import { Text } from "@/shared/components/text/Text";
import { FooterAddToCartAction } from "./FooterAddToCartAction";

/** What the user can do with the section's product, side by side. */
export const SectionGeneralFooter = ({ footer: { actions } }: SectionFooterProps<"SectionGeneralFooter">) => (
  <HStack flexWrap="wrap" alignItems="center" justifyContent="center" gap="space-16">
    {actions?.map((action) => (
      <Action key={`${action.__typename} ${action.label}`} action={action} />
    ))}
  </HStack>
);

function Action({ action }: { action: FooterAction }) {
  const { subject } = useFeedSectionContext().trackingValues;
  const { sectionFooterPressed } = useFeedTracking();
  switch (action.__typename) {
    case "ResourceAction":
      return <ResourceActionButton action={action} buttonType="text" pressEvent={sectionFooterPressed} />;
    case "AddToCartAction":
    case "AddToCartWithUpsellAction":
      return isProductVariantSubject(subject) ? (
        <HStack alignItems="center" gap="space-8">
          <Text variant="buttonMedium" {...accessibilityParams("title over accessible field")}>
            {action.label}
          </Text>
          <FooterAddToCartAction action={action} subjectProduct={subject} />
        </HStack>
      ) : null;
    default:
      return null;
  }
}
