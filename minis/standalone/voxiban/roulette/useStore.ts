import { MinisStoreDocument, useMinisQuery } from "@app/minis-sdk";

/** What a card shows of its product's store. */
export function useStore(rezeId: string) {
  const { data, refetch } = useMinisQuery(MinisStoreDocument, { variables: { id: rezeId }, skip: !rezeId });
  return { store: data?.reze, refetch };
}
