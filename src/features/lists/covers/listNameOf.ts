import { t } from "@/core/i18n/translator";

export const listNameOf = ({ name }: { name?: string | null }) =>
  name || t("ProductLists.AddToProductListSheet.DefaultListTitle");
