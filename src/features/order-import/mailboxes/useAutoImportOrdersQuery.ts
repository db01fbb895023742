import { useMemo } from "react";
import { useDataOnError } from "@/network/hooks/useDataOnError";
import { useQuery } from "@/network/hooks/useQuery";
import { AccountsDocument } from "./accounts.generated";

/** The accounts from which orders come: the last list that came without an error, or none. */
export function useAutoImportOrdersQuery() {
  const query = useQuery(AccountsDocument, { fetchPolicy: "cache-and-network" });
  const data = useDataOnError(query.data, query.error);
  const accounts = useMemo(() => data?.accounts ?? [], [data]);
  return { ...query, data, accounts };
}
