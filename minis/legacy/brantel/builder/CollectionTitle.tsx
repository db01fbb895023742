import { Box, Text } from "@app/minis-legacy-sdk";
import type { ProductGroup } from "../offers";
import { countItems } from "../price";
import { getLocaleText, replaceCustomText } from "../texts";
import { useMixNMatchData } from "./MixNMatchDataProvider";
import { Steps } from "./Steps";

interface CollectionTitleProps {
  productGroup: ProductGroup;
}

/** A group's name, and how much of it the bundle still needs. */
export function CollectionTitle({ productGroup }: CollectionTitleProps) {
  const { bundle } = useMixNMatchData();
  const { id, title, texts, min_qty = 0 } = productGroup;
  const count = countItems(bundle, id);
  const status = useGroupStatus(productGroup, count);
  return (
    <Box gap="xs">
      <Text variant="subtitle" accessibilityRole="header">
        {title || getLocaleText(texts, "title")}
      </Text>
      {min_qty > 0 && (
        <>
          <Text
            variant="subtitleSmall"
            color={count >= min_qty ? "highlights-success" : "foregrounds-subdued"}
          >
            {status}
          </Text>
          <Steps totalSteps={min_qty} currentStep={count} />
        </>
      )}
    </Box>
  );
}

function useGroupStatus({ title, texts, min_qty = 0 }: ProductGroup, count: number) {
  const { mixNMatchOffersConfig } = useMixNMatchData();
  const ofStore = (key: string) => getLocaleText(mixNMatchOffersConfig.texts, ["mix_and_match", key]);
  if (count >= min_qty) return `${ofStore("tier_success_text") ?? "Hooray!"} (${count}/${min_qty})`;
  if (count > 0) {
    const template = ofStore("qty_added_template");
    if (template) return replaceCustomText(template, { qty: count, total: min_qty });
    return `${count}/${min_qty} added`;
  }
  const collection_name = title || "the following";
  const template = getLocaleText(texts, "custom_text") ?? ofStore("add_item_collection");
  if (template) return replaceCustomText(template, { min_qty, collection_name });
  return `Add ${min_qty} ${min_qty === 1 ? "item" : "items"} from ${collection_name} collection`;
}
