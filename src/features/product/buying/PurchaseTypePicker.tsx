import { useState } from "react";
import { TrackingPixel } from "@/analytics/impressions/TrackingPixel";
import { t } from "@/core/i18n/translator";
import type { MoneyV2 } from "@/core/money";
import { useProductDetails } from "@/features/product/context";
import type { ProductSellingPlanFragment } from "@/features/product/data/product.generated";
import { Box } from "@/shared/components/box/Box";
import { SelectorRow } from "@/shared/components/forms/SelectorRow";
import { Icon } from "@/shared/components/icons/Icon";
import { HIT_SLOP_5 } from "@/shared/components/layout/metrics";
import { HStack } from "@/shared/components/layout/Stack";
import { useSheet } from "@/shared/components/sheets/useSheet";
import { Text } from "@/shared/components/text/Text";
import { Touchable } from "@/shared/components/touchable/Touchable";
import { NonNativeSubscriptionView } from "./NonNativeSubscriptionView";
import { ProductDetailsActions } from "./ProductDetailsActions";
import { type PlanPricing, RowDetails } from "./RowDetails";

type Plan = ProductSellingPlanFragment;

/** Once or as a subscription. A product that is sold by plans alone begins with the first. */
export function PurchaseTypePicker({ showHorizontalButtons }: { showHorizontalButtons?: boolean }) {
  const { selectedVariant, product, optedOutOfNativeSubscriptions } = useProductDetails();
  const [chosenId, choose] = useState<string>();
  const isRequired = Boolean(product.value?.requiresSellingPlan);
  const plans = selectedVariant.value?.sellingPlanAllocations?.nodes ?? [];
  // Another variant may not have the plan that was chosen for this one.
  const plan =
    plans.find(({ sellingPlan }) => sellingPlan?.id === chosenId) ?? (isRequired ? plans[0] : undefined);
  const originalPrice = selectedVariant.value?.price;
  const { show } = usePurchaseTypePickerSheet({
    sellingPlans: plans,
    selectedSellingPlanId: plan?.sellingPlan?.id,
    onSellingPlanChange: choose,
    originalPrice,
    isRequired,
  });
  if (optedOutOfNativeSubscriptions.value) {
    return <NonNativeSubscriptionView showHorizontalButtons={showHorizontalButtons} />;
  }

  const sellingPlanId = plan?.sellingPlan?.id;
  if (isRequired) {
    return (
      <SellingPlanRequired
        {...pricingOf(plan, originalPrice)}
        onPress={show}
        selectedSellingPlanDisplayText={plan?.sellingPlan?.name ?? ""}
        sellingPlanId={sellingPlanId}
      />
    );
  }
  return (
    <SubscriptionSelector
      displayText={plan?.sellingPlan?.name ?? t("Products.Subscriptions.OneTime")}
      show={show}
      sellingPlanId={sellingPlanId}
    />
  );
}

const pricingOf = (plan: Plan | undefined, originalPrice: MoneyV2 | null | undefined): PlanPricing => {
  const percentage = plan?.sellingPlan?.priceAdjustments?.[0]?.adjustmentValue?.percentage;
  return {
    price: plan?.price ?? originalPrice,
    originalPrice,
    prepaidPrice: plan?.prepaidPrice,
    sellingPlan: plan?.sellingPlan,
    badgeText: percentage ? t("Products.Subscriptions.SaveBadge", { percentage }) : undefined,
  };
};

interface SellingPlanRequiredProps extends PlanPricing {
  onPress: () => void;
  selectedSellingPlanDisplayText: string;
  sellingPlanId?: string;
  onImpression?: () => void;
}

const SellingPlanRequired = ({
  onPress,
  selectedSellingPlanDisplayText,
  sellingPlanId,
  onImpression,
  ...pricing
}: SellingPlanRequiredProps) => (
  <TrackingPixel id="selling-plan-required" onImpression={onImpression}>
    <Box
      marginHorizontal="screen-margin"
      marginTop="space-16"
      padding="space-16"
      borderWidth={0.5}
      borderColor="border"
      borderRadius="radius-16"
    >
      <Box gap="space-12">
        <RowDetails pickerType={t("Products.Subscriptions.SubscriptionRequired")} {...pricing} />
        <PlanRow text={selectedSellingPlanDisplayText} onPress={onPress} />
      </Box>
      <ProductDetailsActions sellingPlanId={sellingPlanId} paddingHorizontal="space-0" />
    </Box>
  </TrackingPixel>
);

interface SelectorProps {
  displayText: string;
  show: () => void;
  sellingPlanId?: string;
}

const SubscriptionSelector = ({ displayText, show, sellingPlanId }: SelectorProps) => (
  <Box paddingTop="space-16">
    <Box paddingHorizontal="screen-margin">
      <PlanRow text={displayText} onPress={show} testID="subscription-option-touchable" />
    </Box>
    <ProductDetailsActions sellingPlanId={sellingPlanId} paddingTop="space-12" />
  </Box>
);

const PlanRow = ({ text, onPress, testID }: { text: string; onPress: () => void; testID?: string }) => (
  <Touchable testID={testID} hitSlop={HIT_SLOP_5} onPress={onPress}>
    <HStack alignItems="center" gap="space-4">
      <Text variant="bodySmall">{text}</Text>
      <Icon name="bold-down-chevron" color="text" size="m" />
    </HStack>
  </Touchable>
);

interface SheetOptions {
  sellingPlans?: readonly Plan[];
  onSellingPlanChange?: (id: string | undefined) => void;
  selectedSellingPlanId?: string;
  originalPrice?: MoneyV2 | null;
  /** Without the choice to buy once. */
  isRequired?: boolean;
}

/** Gives the function that lists the ways to buy. */
export function usePurchaseTypePickerSheet({
  sellingPlans,
  onSellingPlanChange,
  selectedSellingPlanId,
  originalPrice,
  isRequired = false,
}: SheetOptions) {
  const showSheet = useSheet();
  const show = () => {
    if (!sellingPlans || !onSellingPlanChange) return;
    showSheet(
      (dismiss) => {
        const choose = (id: string | undefined) => {
          dismiss();
          onSellingPlanChange(id);
        };
        return (
          <Box accessibilityRole="radiogroup" gap="space-8" paddingVertical="space-16">
            {!isRequired && (
              <SelectorRow
                label={t("Products.Subscriptions.OneTime")}
                selected={!selectedSellingPlanId}
                onPress={() => choose(undefined)}
              />
            )}
            {sellingPlans.map((plan) => (
              <SelectorRow
                key={plan.sellingPlan?.id}
                label={plan.sellingPlan?.name ?? ""}
                subLabel={pricingOf(plan, originalPrice).badgeText}
                selected={plan.sellingPlan?.id === selectedSellingPlanId}
                onPress={() => choose(plan.sellingPlan?.id)}
              />
            ))}
          </Box>
        );
      },
      { header: { title: t("Products.Subscriptions.SheetTitle") } },
    );
  };
  return { show };
}
