import { GlobalID } from "@/navigation/links/globalIds";

/** What the parameters of these names stand for. */
const models: ReadonlyMap<string, string> = new Map([
  ["rezeId", "Reze"],
  ["productId", "Product"],
  ["productVariantId", "ProductVariant"],
  ["orderId", "Order"],
]);

export function parseAndValidateGID(value: string, name: string): GlobalID {
  const id = GlobalID.parse(value);
  if (!id) {
    throw new Error(
      `We couldn't parse \`${name}\`. Please make sure it has the proper format. Input: ${value}`,
    );
  }
  if (!id.isValid) {
    throw new Error(
      `\`${id.domain}\` is not a valid domain. Please provide a supported Corvane ID. Input: ${value}`,
    );
  }
  if (id.model !== (models.get(name) ?? id.model)) {
    throw new Error(
      `The provided id is not valid. Please provide the correct model for \`${name}\`. Input: ${value}`,
    );
  }
  return id;
}
