import { createContext, type ReactNode, useContext } from "react";
import type { ProductReporter } from "./useProductDetailsReporting";

/** Outside a product's page nothing is reported. */
const silent = new Proxy({} as ProductReporter, { get: () => () => undefined });

const ProductDetailsReportingContext = createContext(silent);

export const ProductDetailsReportingProvider = ({
  reporter,
  children,
}: {
  reporter: ProductReporter;
  children: ReactNode;
}) => <ProductDetailsReportingContext value={reporter}>{children}</ProductDetailsReportingContext>;

/** Reports what happens to the product of the page around the caller. Sheets get it by closure. */
export const useProductDetailsReportingProvider = () => useContext(ProductDetailsReportingContext);
