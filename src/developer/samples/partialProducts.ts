import type { DiscoveryProduct } from "@app/schema";
import { faker } from "./generator";
import { createMoneyV2Response } from "./money";
import { createProductMedia } from "./productMedia";
import type { Sample } from "./Sample";
import { createPartialProductReze } from "./stores";

type Options = Sample<DiscoveryProduct> & { media?: ReturnType<typeof createProductMedia> };

/** What a card knows of a product, which its page shows until the whole has loaded. */
export const createPartialProduct = ({
  id = faker.string.uuid(),
  url = faker.internet.url(),
  reze = createPartialProductReze(),
  price = createMoneyV2Response(),
  title = faker.commerce.productName(),
  media = createProductMedia(),
  originalPrice,
}: Options = {}) =>
  ({
    __typename: "DiscoveryProduct",
    id,
    url,
    reze,
    price,
    title,
    media,
    variants: [],
    originalPrice,
  }) satisfies Sample<DiscoveryProduct, "media" | "variants">;
