import { ScrollView } from "react-native";
import { t } from "@/core/i18n/translator";
import { Condition } from "@/features/store/offers/Condition";
import { getConstraintText, type OfferConstraint } from "@/features/store/offers/constraintTexts";
import { clipboard } from "@/platform/clipboard";
import { Box } from "@/shared/components/box/Box";
import { Icon } from "@/shared/components/icons/Icon";
import { Text } from "@/shared/components/text/Text";
import { useToast } from "@/shared/components/toast/useToast";
import { Touchable } from "@/shared/components/touchable/Touchable";

export interface AggregatedDiscountDetails {
  subtitle?: string | null;
  code?: string | null;
  constraints?: readonly OfferConstraint[] | null;
}

/** How a discount is used: its code, to be copied, and its conditions. */
export function AggregatedDiscountBottomSheet({ subtitle, code, constraints }: AggregatedDiscountDetails) {
  return (
    // Very large text needs more room than there is.
    <ScrollView bounces={false} style={{ flexGrow: 0, flexShrink: 1 }}>
      <Box paddingHorizontal="screen-margin" paddingBottom="space-24" gap="space-16">
        {!!subtitle && <Text color="text-secondary">{subtitle}</Text>}
        {!!code && <Code code={code} />}
        {!!constraints?.length && (
          <Box gap="space-12">
            {constraints.map((constraint) => (
              <Condition
                key={`${constraint.type}:${constraint.text}`}
                type={constraint.type}
                text={getConstraintText(constraint)}
              />
            ))}
          </Box>
        )}
      </Box>
    </ScrollView>
  );
}

function Code({ code }: { code: string }) {
  const { showInfo, showErrorWithNetworkCheck } = useToast();
  const copy = async () => {
    try {
      await clipboard.setText(code);
      showInfo(t("Products.Discount.Copied"));
    } catch {
      // Browsers may refuse it.
      showErrorWithNetworkCheck();
    }
  };
  return (
    <Touchable
      accessibilityRole="button"
      accessibilityLabel={t("Products.Discount.CopyA11y", { code })}
      onPress={() => void copy()}
    >
      <Box
        flexDirection="row"
        alignItems="center"
        justifyContent="space-between"
        gap="space-12"
        padding="space-16"
        borderRadius="radius-12"
        backgroundColor="bg-fill-secondary"
      >
        <Text variant="bodyLargeBold" flexShrink={1} minWidth={0}>
          {code}
        </Text>
        <Icon name="copy" color="text-secondary" />
      </Box>
    </Touchable>
  );
}
