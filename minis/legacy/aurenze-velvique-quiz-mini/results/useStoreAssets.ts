import { useMinisQuery } from "@app/minis-legacy-sdk";
import { useMemo } from "react";
import { PRODUCTS, productGid, STORE, storeGid } from "../brand";
import { GetStoreAssetsDocument } from "./storeAssets.generated";

const variables = { storeId: storeGid(STORE.id), productIds: Object.values(PRODUCTS).map(productGid) };

/** The quiz's products as the store has them now. None until the server has told. */
export function useStoreAssets() {
  const { data } = useMinisQuery(GetStoreAssetsDocument, { variables });
  const products = data?.reze?.productsByIds;
  return { data: useMemo(() => (products ?? []).filter((product) => product !== null), [products]) };
}

export type StoreProduct = ReturnType<typeof useStoreAssets>["data"][number];
