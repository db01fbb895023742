import type { ContentIdentifierInput } from "@app/minis-schema";
import { useMemo } from "react";
import { filterDefined } from "@/core/lib/defined";
import { useMinisQuery } from "../api/useMinisQuery";
import { MinisContentItemsDocument } from "./content.generated";
import { mapContent } from "./mapContent";

/**
 * What shoppers have made in minis, by either id of each. There is none for those that are gone. After a failure
 * `retry` asks anew.
 */
export function useContent({ identifiers }: { identifiers: ContentIdentifierInput[] }) {
  const { data, loading, error, refetch } = useMinisQuery(MinisContentItemsDocument, {
    variables: { identifiers },
    fetchPolicy: "cache-first",
    // Another try shows that it is one.
    notifyOnNetworkStatusChange: true,
  });
  const content = useMemo(() => filterDefined((data?.content ?? []).map(mapContent)), [data]);
  const retry = error && !loading ? () => void refetch().catch(() => undefined) : undefined;
  return { content, loading, retry };
}
