import { computed, signal } from "@preact/signals-react";

interface CartContents {
  hasActiveCarts: boolean;
  /** Over all carts. */
  productsCount: number;
}

const contents = signal<CartContents>({ hasActiveCarts: false, productsCount: 0 });

export const hasActiveCarts = computed(() => contents.value.hasActiveCarts);
export const cartProductsCount = computed(() => contents.value.productsCount);

/** The carts are a feature's, which stands above the tab bar: it says here what they hold. */
export function showInCartButton(next: CartContents) {
  contents.value = next;
}
