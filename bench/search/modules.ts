import "@/app/texts";
import type { SearchModuleFragment } from "@/features/search/modular/search.generated";
import { toSearchModules } from "@/features/search/modular/searchModules";
import { productCard } from "../productCard";
import { print, timeOf } from "../timeOf";

const MODULES = 500;
const PRODUCTS = 4;

const layout = { cardWidth: 180, thumbnailCardWidth: 120, fullCardWidth: 360, showsStores: false };

test("preparing search results", async () => {
  const text = JSON.stringify(
    Array.from({ length: MODULES }, (_, module) => ({
      __typename: "ProductSearchModuleProductList",
      id: `products-${module}`,
      products: Array.from({ length: PRODUCTS }, (_, product) => productCard(`${module}-${product}`)),
    })),
  );
  const prepare = await timeOf((nodes: SearchModuleFragment[]) => toSearchModules(nodes, layout), text);
  print(
    `preparing ${MODULES} result modules, against parsing their answer`,
    prepare / (await timeOf((_, json) => JSON.parse(json), text)),
  );
});
