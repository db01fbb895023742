import { t } from "@/core/i18n/translator";
import { SelectorRowButton } from "@/shared/components/forms/SelectorRowButton";
import { useOptionRowStyles } from "@/shared/components/sheets/useOptionRowStyles";
import { useSetSheetHeight } from "@/shared/components/sheets/useSetSheetHeight";
import { FilterListView } from "../filter-sheet/FilterListView";
import { type FilterRowProps, useFilterNavigation, useScreenParams } from "../filter-sheet/routes";
import { useFilters } from "../filter-sheet/useFilters";
import type { CategoryFilter, FiltersState } from "../filters/filtersState";
import { getCategoryTitle, getDefaultFirstVersionedCategory, hasCategoryInPath } from "./categories";

export function CategoryRow({ config, keyPath, options }: FilterRowProps) {
  const { navigate } = useFilterNavigation();
  const category = useFilters().getValue<FiltersState["category"]>(keyPath);
  return (
    <SelectorRowButton
      testID={`filter-${keyPath}`}
      label={config?.title ?? t("Filters.Category.Title")}
      selectedValue={getCategoryTitle(category)}
      onPress={() => navigate("CategoryScreen", { config, keyPath, options })}
    />
  );
}

/** The parts of a category, or the largest ones. One with parts of its own leads on to them. */
export function CategoryScreen() {
  const { parentCategory, ...params } = useScreenParams();
  const { keyPath, options } = params;
  const { getValue, setValue } = useFilters();
  const { push } = useFilterNavigation();
  const { getModalHeightEstimate } = useOptionRowStyles();
  const chosen = getValue<FiltersState["category"]>(keyPath);
  const chosenGid = typeof chosen === "object" ? chosen?.categoryGid : undefined;

  const categories = (options ?? []).map(({ value }) => value as CategoryFilter);
  const parent = getDefaultFirstVersionedCategory({ parentCategory, selectedCategory: categories[0] });
  const parts = categories.filter(({ path }) => path?.at(-2)?.categoryGid === parent.categoryGid);
  const rows = [
    {
      title: getCategoryTitle(parent) ?? parent.name ?? "",
      rowType: "Checkmark" as const,
      active: parentCategory ? chosenGid === parentCategory.categoryGid : !getCategoryTitle(chosen),
      onPress: () => setValue(keyPath, parentCategory),
    },
    ...parts.map((category) => {
      const leadsOn = Boolean(category.hasChildren);
      return {
        title: category.name ?? "",
        subtitle: hasCategoryInPath(chosen, category.categoryGid) ? getCategoryTitle(chosen) : undefined,
        rowType: leadsOn ? ("Chevron" as const) : ("Checkmark" as const),
        active: chosenGid === category.categoryGid,
        onPress: () =>
          leadsOn
            ? push("CategoryScreen", { ...params, parentCategory: category })
            : setValue(keyPath, category),
      };
    }),
  ];
  useSetSheetHeight(getModalHeightEstimate({ dataLength: rows.length }));
  return <FilterListView data={rows} />;
}
