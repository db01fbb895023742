interface Shipped {
  shippingMethod?: string | null;
}

/** How things travel: as was agreed on for one of them, or else as the first says that knows. */
export function getShippingMethod(
  first: Shipped | null | undefined,
  second: Shipped | null | undefined,
  lineItems: readonly { deliveryAgreement: Shipped | null }[] | null | undefined,
): string | undefined {
  const agreements = lineItems?.map(({ deliveryAgreement }) => deliveryAgreement) ?? [];
  return [...agreements, first, second].find((each) => each?.shippingMethod)?.shippingMethod ?? undefined;
}
