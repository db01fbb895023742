import type { ReactNode } from "react";
import { ProductDetailsContext } from "@/features/product/context";
import { useProductPage } from "./useProductPage";

export const ProductDetailsProvider = ({ children }: { children: ReactNode }) => (
  <ProductDetailsContext value={useProductPage()}>{children}</ProductDetailsContext>
);
