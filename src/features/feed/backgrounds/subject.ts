import type { ProductList, Reze, SectionSubject } from "@/features/feed/serverTypes";

type Subject = SectionSubject | null | undefined;

/** The store that a section is about. */
export function getRezeFromSubject(subject: Subject): Reze | undefined {
  switch (subject?.__typename) {
    case "RezeSubject":
      return subject.reze ?? undefined;
    case "ProductVariantSubject":
      return subject.productVariant?.product?.reze ?? undefined;
    case "CartSubject":
      return subject.cart?.reze ?? undefined;
    default:
      return undefined;
  }
}

export const getProductListFromSubject = (subject: Subject): ProductList | undefined =>
  subject?.__typename === "ProductListSubject" ? (subject.productList ?? undefined) : undefined;
