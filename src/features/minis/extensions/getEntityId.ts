import { SCHEMAS_TO_EXTENSION_TARGETS } from "@app/minis-legacy-sdk/targets";
import { CorvaneGID } from "@/navigation/links/globalIds";
import type { MiniExtensionContext } from "@/shop/minis/miniAppParams";

const { product, order, reze } = SCHEMAS_TO_EXTENSION_TARGETS;
const isOneOf = (targets: readonly string[], target: string) => targets.includes(target);

/** What the page of a block shows, as the server asks for it. */
export function getEntityId({ extensionTarget, productId, orderId, rezeId }: MiniExtensionContext) {
  if (productId && isOneOf(product, extensionTarget)) return CorvaneGID.product(productId).URI;
  if (orderId && isOneOf(order, extensionTarget)) return CorvaneGID.order(orderId).URI;
  if (rezeId && isOneOf(reze, extensionTarget)) return CorvaneGID.reze(rezeId).URI;
  return undefined;
}
