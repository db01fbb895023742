import { useEffect, useMemo } from "react";
import { bugsnag, Warning } from "@/core/crash/bugsnag";
import { t } from "@/core/i18n/translator";
import { Box } from "@/shared/components/box/Box";
import { HStack } from "@/shared/components/layout/Stack";
import { Text, type TextProps } from "@/shared/components/text/Text";
import { compileDeliveryTemplate, DESTINATION, type Sentence } from "./deliveryTemplate";
import { ShippingLocationSelector } from "./ShippingLocationSelector";
import type { ShippingFactsFragment } from "./shippingFacts.generated";

interface Props {
  shippingData: ShippingFactsFragment;
  /** For the report of a sentence that can't be filled. */
  ids: { brokerId?: string; productId: string; variantId: string };
  /** Tells where the product goes. Without one nothing does. */
  hasDestination: boolean;
}

const SEPARATOR = "\u00a0•\u00a0";

/** What a delivery costs and when it comes, in the store's own sentences. */
export function UnbrandedShippingFacts({ shippingData, ids, hasDestination }: Props) {
  const { title, conditionallyFree, expiry, destination, missing } = useMemo(
    () => sentencesOf(shippingData),
    [shippingData],
  );
  // biome-ignore lint/correctness/useExhaustiveDependencies: once for each answer.
  useEffect(() => {
    for (const placeholder of missing) {
      const message = `Template placeholder ${placeholder} can't be replaced`;
      bugsnag.warn(new Warning(`Failed to compile delivery promise. ${message} ${JSON.stringify(ids)}`));
    }
  }, [missing]);
  const instead = fallbackTitle(shippingData);
  const terms = [conditionallyFree, expiry].filter((sentence) => sentence !== undefined);
  return (
    <>
      {hasDestination && <Line sentence={destination ?? [DESTINATION]} />}
      {terms.length > 0 && (
        <Line sentence={terms.flatMap((sentence, index) => (index ? [SEPARATOR, ...sentence] : sentence))} />
      )}
      {instead ? (
        <Text variant="bodySmall" color="text-secondary">
          {instead}
        </Text>
      ) : (
        title && <Line sentence={title} color="text-brand" />
      )}
    </>
  );
}

function fallbackTitle({ shipsToUser, presentmentTemplate }: ShippingFactsFragment) {
  if (shipsToUser === false) return t("Store.ShippingFacts.ShippingNotAvailableLabel");
  return presentmentTemplate ? "" : t("Store.ShippingFacts.NoShippingFactsLabel");
}

function sentencesOf(shippingData: ShippingFactsFragment) {
  const missing: string[] = [];
  const { titleFormat, conditionallyFreeFormat, expiryFormat, destinationFormat } =
    shippingData.presentmentTemplate ?? {};
  const compile = (template: string | null | undefined) =>
    compileDeliveryTemplate(template, shippingData, { onMissing: (name) => missing.push(name) });
  return {
    title: compile(titleFormat),
    conditionallyFree: compile(conditionallyFreeFormat),
    expiry: compile(expiryFormat),
    destination: compile(destinationFormat),
    missing,
  };
}

/** A text that wraps as one, or with a control in it a row that does. */
function Line({ sentence, color }: { sentence: Sentence; color?: TextProps["color"] }) {
  if (!sentence.includes(DESTINATION)) {
    return (
      <Text variant="bodySmall" color={color}>
        {sentence.join("")}
      </Text>
    );
  }
  return (
    <HStack flexWrap="wrap" alignItems="center">
      {sentence.map((piece, index) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: the pieces of one sentence stay in their places.
        <Box key={index} flexShrink={1}>
          {typeof piece === "string" ? (
            <Text variant="bodySmall" color={color}>
              {piece}
            </Text>
          ) : (
            <ShippingLocationSelector />
          )}
        </Box>
      ))}
    </HStack>
  );
}
