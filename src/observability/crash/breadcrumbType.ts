/**
 * Lists the breadcrumb types and narrows unknown values to them.
 */
export const BreadcrumbType = {
  Error: "error",
  Log: "log",
  Manual: "manual",
  Navigation: "navigation",
  Process: "process",
  Request: "request",
  State: "state",
  User: "user",
} as const;
export type BreadcrumbType = (typeof BreadcrumbType)[keyof typeof BreadcrumbType];

/**
 * Compares with the values, not the keys: "error" passes, "Error" gives undefined.
 */
export const breadcrumbTypeOrUndefined = (value: unknown): BreadcrumbType | undefined =>
  Object.values(BreadcrumbType).find((type) => type === value);
