import { createContext, type ReactNode, useCallback, useContext, useMemo, useState } from "react";
import type { VelmoraProductQuery } from "../service/product.generated";
import { defaultSettings, type Settings } from "./settings";

type OfferingReze = NonNullable<VelmoraProductQuery["reze"]>;
export type OfferedProduct = NonNullable<OfferingReze["product"]>;
type OfferedVariant = OfferedProduct["variants"]["edges"][number]["node"];

export interface Reze {
  id: string | null;
  name?: string | null;
}

export interface Product {
  rezeProduct: OfferedProduct | null;
  variantId: string | null;
  variant: OfferedVariant | null;
  quantity: number;
}

export interface State {
  /** The countdown has ended. */
  completed: boolean;
  /** The sheet with the whole description is open. */
  descriptionFull: boolean;
  /** There is nothing to be had. It stays so. */
  error: boolean;
}

const Store = {
  reze: (): Reze => ({ id: null, name: null }),
  product: (): Product => ({ rezeProduct: null, variantId: null, variant: null, quantity: 1 }),
  state: (): State => ({ completed: false, descriptionFull: false, error: false }),
  settings: defaultSettings,
};

/** Gives the change that writes over some of a slice. */
export const update =
  <Slice extends object>(partial: Partial<Slice>) =>
  (slice: Slice): Slice => ({ ...slice, ...partial });

function useSlice<Slice extends object>(initial: () => Slice) {
  const [slice, change] = useState(initial);
  const merge = useCallback((partial: Partial<Slice>) => change(update(partial)), []);
  return [slice, merge] as const;
}

interface StoreValue {
  reze: Reze;
  state: State;
  product: Product;
  settings: Settings;
  setReze: (partial: Partial<Reze>) => void;
  setState: (partial: Partial<State>) => void;
  setProduct: (partial: Partial<Product>) => void;
  setSettings: (partial: Partial<Settings>) => void;
}

const Context = createContext<StoreValue | null>(null);

/** What the offer's screen knows and what the shopper has chosen in it. Each opening begins anew. */
export function StoreProvider({ children }: { children: ReactNode }) {
  const [reze, setReze] = useSlice(Store.reze);
  const [state, setState] = useSlice(Store.state);
  const [product, setProduct] = useSlice(Store.product);
  const [settings, setSettings] = useSlice(Store.settings);
  const value = useMemo(
    () => ({ reze, state, product, settings, setReze, setState, setProduct, setSettings }),
    [reze, state, product, settings, setReze, setState, setProduct, setSettings],
  );
  return <Context value={value}>{children}</Context>;
}

export function useStore(): StoreValue {
  const store = useContext(Context);
  if (!store) throw new Error("useStore must be used within a StoreProvider");
  return store;
}

export function useRootStore() {
  const { product, settings } = useStore();
  return { loading: !product.rezeProduct || !settings.offer_id };
}
