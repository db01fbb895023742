import type { NetworkStatus } from "@apollo/client";
import type { ReactElement } from "react";
import { ScrollView } from "react-native";
import type { PageType } from "@/core/currentPage/pageType";
import type { SearchModule } from "./modularSearch";

interface Props {
  modules: readonly SearchModule[];
  isLoading: boolean;
  networkStatus: NetworkStatus;
  hasNextPage: boolean;
  fetchMore: () => void;
  pageType: PageType;
  LoadingComponent: ReactElement;
  ListEmptyComponent: ReactElement;
  ListHeaderComponent: ReactElement;
}

/** TODO(search): the results themselves. */
export const ModularSearchResultsList = ({
  isLoading,
  LoadingComponent,
  ListEmptyComponent,
  ListHeaderComponent,
}: Props) =>
  isLoading ? (
    LoadingComponent
  ) : (
    <ScrollView>
      {ListHeaderComponent}
      {ListEmptyComponent}
    </ScrollView>
  );
