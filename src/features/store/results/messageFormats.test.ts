import "@/app/texts";
import type { ProductFilter } from "@/features/search/filters/productFilters";
import {
  InStockFormat,
  ManyFiltersFormat,
  MessageFormatter,
  OnSaleFormat,
  SortByFormat,
} from "./messageFormats";

const formatter = new MessageFormatter([OnSaleFormat, InStockFormat, SortByFormat, ManyFiltersFormat]);
const sorting = {
  key: "sortBy",
  configurations: [
    { __typename: "ProductFilterSheetConfiguration", options: [{ label: "cheapest first", value: "LOW" }] },
  ],
} as unknown as ProductFilter;

test.each([
  [{ onSale: true }, "7 products on sale"],
  [{ onSale: true, query: "hat" }, "7 products with these filters"],
  [{ inStock: true, onSale: false, colors: [], price: {} }, "7 products in stock"],
  [{ sortBy: "LOW" }, "7 products, cheapest first"],
  [{ sortBy: "GONE" }, "7 products"],
  [{}, undefined],
])("of the products found with %j it says %j", (filters, message) => {
  expect(formatter.format(filters, [sorting], 7)).toBe(message);
});
