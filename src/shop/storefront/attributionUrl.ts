import type { PageType } from "@/core/currentPage/pageType";

interface Attribution {
  url: string;
  userId: string | undefined;
  /** The page that opens the address. */
  context: PageType | "";
  /** Keeps the address's own query. */
  allowUriQueryParams?: boolean;
}

/** The address by which a store learns that its visitor comes from the app. */
export function getUrlWithAttributionParams({ url, userId, context, allowUriQueryParams }: Attribution) {
  const { origin, pathname, searchParams } = new URL(url);
  const query = new URLSearchParams(allowUriQueryParams ? searchParams : undefined);
  query.set("utm_source", "tovo_app");
  query.set("list_generator", "link_to_storefront");
  query.set("context", context);
  query.set("user_id", userId ?? "");
  return `${origin}${pathname.replace(/\/$/, "")}?${query}`;
}
