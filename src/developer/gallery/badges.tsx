/*
 * Lays out badges in one wrapping row. The first group comes from the keys of badgeVariantProps,
 * with the variant's name as its text, so a variant added there appears here without further work.
 * The samples after it are written by hand, because they need props that the loop does not pass,
 * such as a struck-through price, a width or a label type.
 */
import { AccountActionLabelView } from "@/features/account/settings/AccountActionLabelView";
import { Badge } from "@/shared/components/badge/Badge";
import { type BadgeVariant, badgeVariantProps } from "@/shared/components/badge/badgeVariant";
import { HStack } from "@/shared/components/layout/Stack";

/** The pills on pictures, in headers and in announcements. */
const BadgesGallery = () => (
  <HStack backgroundColor="bg" padding="screen-margin" flexWrap="wrap" gap="space-12" alignItems="flex-start">
    {(Object.keys(badgeVariantProps) as BadgeVariant[]).map((variant) => (
      <Badge key={variant} variant={variant} text={variant} />
    ))}
    <Badge variant="priceFilled" text="€24.90" strikethroughText="€31.00" />
    <Badge variant="sashSale" text="20% off" width={88} />
    <Badge variant="tovoCampaignsOffer" text="€5 off" textVariant="captionBold" allowTextGrowth />
    <AccountActionLabelView label="Reconnect" />
    <AccountActionLabelView label="2 new" type="chipNotification" />
    <AccountActionLabelView label="New" type="chipNew" />
    <AccountActionLabelView label="Off" type="textBodyLarge" />
  </HStack>
);

export default BadgesGallery;
