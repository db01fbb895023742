import type { SatisfactionElement } from "@/features/orders/survey/satisfactionContext";

interface Shown {
  orderId: string | undefined;
  products?: readonly unknown[];
}

/** Tells how much the page shows of an order. Of a package that belongs to no order there is nothing to tell. */
export function onProductsReport(
  reportElement: (element: SatisfactionElement) => void,
  { orderId, products }: Shown,
) {
  if (!orderId) return;
  reportElement({
    id: "product_list",
    elementType: "product_list",
    elementId: orderId,
    elementValue: products?.length ?? 0,
  });
}
