import { useState } from "react";
import { TrackingPixel } from "@/analytics/impressions/TrackingPixel";
import { t } from "@/core/i18n/translator";
import { formatMoneyV2, type MoneyV2 } from "@/core/money";
import { useProductDetails } from "@/features/product/context";
import { Box } from "@/shared/components/box/Box";
import { useSelectSheet } from "@/shared/components/forms/useSelectSheet";
import { Icon } from "@/shared/components/icons/Icon";
import { HIT_SLOP_5 } from "@/shared/components/layout/metrics";
import { HStack } from "@/shared/components/layout/Stack";
import { Text } from "@/shared/components/text/Text";
import { Touchable } from "@/shared/components/touchable/Touchable";
import type { ProductSellingPlanFragment } from "@/shop/product/sellingPlan.generated";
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
      displayText={
        plan
          ? [plan.sellingPlan?.name, formatMoneyV2(plan.price)].filter(Boolean).join(" · ")
          : t("Products.Subscriptions.OneTime")
      }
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

/** In the list of the ways to buy. */
const ONE_TIME = "";

/** Gives the function that lists the ways to buy. */
export function usePurchaseTypePickerSheet({
  sellingPlans,
  onSellingPlanChange,
  selectedSellingPlanId = ONE_TIME,
  originalPrice,
  isRequired = false,
}: SheetOptions) {
  const showSelectSheet = useSelectSheet();
  const show = () => {
    if (!sellingPlans || !onSellingPlanChange) return;
    const oneTime = {
      value: ONE_TIME,
      label: t("Products.Subscriptions.OneTime"),
      subLabel: formatMoneyV2(originalPrice),
    };
    const plans = sellingPlans.map((plan) => {
      const { price, badgeText } = pricingOf(plan, originalPrice);
      return {
        value: plan.sellingPlan?.id ?? "",
        label: plan.sellingPlan?.name ?? "",
        subLabel: [formatMoneyV2(price), badgeText].filter(Boolean).join(" · "),
      };
    });
    showSelectSheet({
      label: t("Products.Subscriptions.SheetTitle"),
      items: isRequired ? plans : [oneTime, ...plans],
      selectedValue: selectedSellingPlanId,
      onSelectValue: (id) => onSellingPlanChange(id || undefined),
    });
  };
  return { show };
}
