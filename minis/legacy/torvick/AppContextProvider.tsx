/*
 * Shares the product picture that is to be tried on, and its setter, with the screens below the
 * provider. It begins with the product's first picture.
 */
import { createContext, type PropsWithChildren, useContext, useMemo, useState } from "react";
import type { ProductImage } from "./types";
import { useGetProductImages } from "./useProduct";

interface AppContextValue {
  /** What is tried on. */
  selectedImageAndId: ProductImage;
  setSelectedImageAndId: (image: ProductImage) => void;
}

const AppContext = createContext<AppContextValue | null>(null);

export function AppContextProvider({ children }: PropsWithChildren) {
  const [featured] = useGetProductImages();
  // The first picture counts only at mounting; a later change of the list doesn't replace the
  // selection.
  const [selected, setSelectedImageAndId] = useState(featured);
  // The setter is stable, so consumers render again only for a new selection.
  const value = useMemo(
    () => ({ selectedImageAndId: selected as ProductImage, setSelectedImageAndId }),
    [selected],
  );
  return <AppContext value={value}>{children}</AppContext>;
}

export function useAppContext(): AppContextValue {
  // The context's default is null, so use outside the provider throws here instead of failing
  // later.
  const context = useContext(AppContext);
  if (!context) throw new Error("useAppContext must be used within an AppContextProvider");
  return context;
}
