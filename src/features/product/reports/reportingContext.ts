import { createContext, useContext } from "react";
import type { ProductReporter } from "./useProductDetailsReporting";

/** Outside a product's page nothing is reported. */
const silent = new Proxy({} as ProductReporter, { get: () => () => undefined });

export const ProductDetailsReportingContext = createContext<ProductReporter>(silent);

/** Reports what happens to the product of the page around the caller. Sheets get it by closure. */
export const useProductDetailsReportingProvider = () => useContext(ProductDetailsReportingContext);
