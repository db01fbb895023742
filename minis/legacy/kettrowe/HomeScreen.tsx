import { useMinisParams } from "@app/minis-legacy-sdk";
import { ProductFaqs } from "./ProductFaqs";
import { StoreFaqs } from "./StoreFaqs";

export function HomeScreen() {
  const { entryPoint, entryPointParams } = useMinisParams();
  if (!entryPoint || !entryPointParams) return null;
  switch (entryPoint.location) {
    // Also from the store's menu.
    case "STORE_PAGE":
      return <StoreFaqs />;
    case "PRODUCT_PAGE_CONTEXT_MENU":
      return <ProductFaqs />;
    default:
      return null;
  }
}
