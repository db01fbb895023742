import type { OperationVariables } from "@apollo/client";
import type { useQuery } from "@apollo/client/react";
import type { MiniPageInfo } from "@app/minis-platform";
import type { MarketplaceProductFragment as Product } from "@app/minis-sdk";
import { useMemo } from "react";
import { updatePaginatedQuery } from "@/core/lib/updatePaginatedQuery";
import { useActions } from "@/core/state/hooks";

interface List<Node> {
  /** Where it stands in the answer, such as "currentUser.favoritedProducts". */
  path: string;
  page: { nodes: readonly Node[]; pageInfo: MiniPageInfo } | null | undefined;
  productOf: (node: Node) => Product | null;
  includeSensitive: boolean;
}

const isShown = ({ defaultVariant }: Product) => !defaultVariant?.image?.sensitive;

/** What minis get of every list of products. */
export function useProductPages<Data, Variables extends OperationVariables, Node>(
  query: useQuery.Result<Data, Variables>,
  { path, page, productOf, includeSensitive }: List<Node>,
) {
  const nodes = page?.nodes;
  const products = useMemo(() => {
    const all = nodes?.flatMap((node) => productOf(node) ?? []);
    return includeSensitive ? all : all?.filter(isShown);
  }, [nodes, productOf, includeSensitive]);

  const { send } = useActions(() => ({
    /** Lists ask several times at their end. A page that came before is dropped. */
    async loadMore(): Promise<void> {
      const { hasNextPage, endCursor } = page?.pageInfo ?? {};
      if (!hasNextPage || !endCursor) return;
      await query.fetchMore({
        variables: { after: endCursor } as unknown as Partial<Variables>,
        updateQuery: updatePaginatedQuery(path, { shown: () => query.observable.variables }),
      });
    },
  }));

  const { loading, error, refetch } = query;
  const hasNextPage = !!page?.pageInfo.hasNextPage;
  return { loading, products, error, hasNextPage, refetch, loadMore: send.loadMore };
}
