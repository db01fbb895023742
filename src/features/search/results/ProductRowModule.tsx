import { Grid } from "@/shared/components/grid/Grid";
import type { SearchModule } from "../modular/searchModules";
import { ResultProductCard } from "./ResultProductCard";

export const ProductRowModule = ({ module }: { module: SearchModule<"ProductRow"> }) => (
  <Grid
    data={module.products}
    spaceBetweenItems="space-8"
    verticalSpaceBetweenItems="space-24"
    renderItem={({ item, xPos }) => <ResultProductCard product={item} module={module} xPos={xPos} />}
  />
);
