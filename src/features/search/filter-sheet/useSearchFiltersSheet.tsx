import { Dimensions } from "react-native";
import { useActions } from "@/core/state/hooks";
import { useTovoNavigation } from "@/navigation/useTovoNavigation";
import { Box } from "@/shared/components/box/Box";
import { useSetModalHeight } from "@/shared/components/modal/modalHeight";
import { MAX_SHEET_HEIGHT } from "@/shared/components/sheets/useSetSheetHeight";
import { useSheet } from "@/shared/components/sheets/useSheet";
import { type FiltersState, isEqualFilter } from "../filters/filtersState";
import type { DirectRouteParams, FilterRoute } from "./routes";
import { SearchFiltersContainer } from "./SearchFiltersContainer";
import { SearchFiltersProvider } from "./SearchFiltersProvider";
import type { FilterSheetConfig } from "./useFilters";

interface Options {
  filters?: FiltersState;
  defaultFilters?: FiltersState;
  initialRouteName: FilterRoute;
  sharedConfig: FilterSheetConfig;
  onDone: (filters: FiltersState) => void;
  onReset?: () => void;
  onCancel?: () => void;
}

/** Opens the sheet in which the user changes the filters of a list of products. */
export function useSearchFiltersSheet(options: Options) {
  const { filters = {}, defaultFilters = {}, initialRouteName, sharedConfig } = options;
  const openSheet = useSheet();
  const setModalHeight = useSetModalHeight();
  const { navigate } = useTovoNavigation();
  // An open sheet calls what the latest render gave.
  const { send: latest } = useActions(() => ({
    onDone: (next: FiltersState) => options.onDone(next),
    onReset: () => options.onReset?.(),
    onCancel: () => options.onCancel?.(),
  }));

  const { send } = useActions(() => ({
    showSheet(
      initialFilters: FiltersState = filters,
      directRouteParams: DirectRouteParams = { route: initialRouteName },
      extraConfig: Partial<FilterSheetConfig> = {},
      defaults: FiltersState = defaultFilters,
    ) {
      const config = { ...sharedConfig, ...extraConfig };
      let isOpen = true;
      openSheet(
        (dismiss) => {
          // The sheet stays in view for a moment: a second press would come too late.
          const closeAfter = (action: () => void) => {
            if (!isOpen) return;
            isOpen = false;
            action();
            dismiss();
          };
          const addAddress = () =>
            closeAfter(() => {
              latest.onCancel();
              navigate("AddShippingAddress");
            });
          return (
            <Box flex={1} maxHeight={MAX_SHEET_HEIGHT * Dimensions.get("window").height}>
              <SearchFiltersProvider
                initialFilters={initialFilters}
                sharedConfig={{ ...config, addAddress }}
                onReset={latest.onReset}
              >
                <SearchFiltersContainer
                  defaultFilters={defaults}
                  directRouteParams={directRouteParams}
                  onDone={(next) => closeAfter(() => latest.onDone(next))}
                  onCancel={() => closeAfter(latest.onCancel)}
                />
              </SearchFiltersProvider>
            </Box>
          );
        },
        {
          // The pages say how high the sheet is, and fill it.
          useContentHeightFromContext: true,
          contentsStyle: { flexGrow: 1 },
          // The next sheet is as high as its own content.
          onDismiss: () => setModalHeight(0),
        },
      );
    },
  }));
  return { ...send, isAnyFilterSet: !isEqualFilter(defaultFilters, filters) };
}
