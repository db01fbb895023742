import { NetworkStatus } from "@apollo/client";
import { type ReadonlySignal, signal } from "@preact/signals-react";
import { createContext, useContext } from "react";
import type { ProductListsQueryQuery } from "./productLists.generated";

type Connection = NonNullable<ProductListsQueryQuery["productLists"]>;
export type ListOfProducts = Connection["nodes"][number];

export interface AddToListRequest {
  variantId: string;
  /** Of the store that sells it. */
  brokerId: string;
  productId: string;
  productTitle: string;
  imageUrl?: string;
  /** Why it is asked; "save" after the product was saved to the favourites. */
  actionIntent?: string;
  onDismiss?: (isSaved: boolean) => void;
}

export interface ProductLists {
  /** The user's own, as far as they are loaded. */
  productLists: ReadonlySignal<readonly ListOfProducts[]>;
  pageInfo: ReadonlySignal<Connection["pageInfo"] | undefined>;
  hasNextPage: ReadonlySignal<boolean>;
  loading: ReadonlySignal<boolean>;
  networkStatus: ReadonlySignal<NetworkStatus>;
  /** There are lists to show. */
  interactive: ReadonlySignal<boolean>;
  error: ReadonlySignal<unknown>;
  sheetShowing: ReadonlySignal<AddToListRequest | null>;
  actions: {
    /** Whether the next page has come, if it was asked for. */
    fetchMoreProductLists: () => Promise<boolean | undefined>;
    refetchProductLists: () => Promise<void>;
    showAddToProductListSheet: (request: AddToListRequest) => void;
    dismissAddToProductListSheet: () => void;
  };
}

/** Of a user without lists. */
const noProductLists: ProductLists = {
  productLists: signal([]),
  pageInfo: signal(undefined),
  hasNextPage: signal(false),
  loading: signal(false),
  networkStatus: signal(NetworkStatus.ready),
  interactive: signal(false),
  error: signal(undefined),
  sheetShowing: signal(null),
  actions: {
    fetchMoreProductLists: async () => undefined,
    refetchProductLists: async () => undefined,
    showAddToProductListSheet: () => undefined,
    dismissAddToProductListSheet: () => undefined,
  },
};

export const ProductListsContext = createContext(noProductLists);

/** The lists that the user keeps beside the favourites, and the sheet that puts a product into them. */
export const useProductLists = () => useContext(ProductListsContext);

/** Tells a product that was saved from the answers of an operation that failed. */
export const isProductListAddItem = (answer: unknown) =>
  typeof answer === "object" &&
  answer !== null &&
  "__typename" in answer &&
  answer.__typename === "ProductListAddItemPayload";
