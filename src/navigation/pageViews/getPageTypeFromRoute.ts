import { Warning } from "@/core/crash/bugsnag";
import type { PageType } from "@/core/currentPage/pageType";
import { log } from "@/observability/metrics";
import type { PageParams } from "./getPageViewConfig";

const MISSING =
  "Top stacked route in navigator did not contain pageType as param which is used for tracking purposes";

/** The page that a route shows, also before its page view has begun. */
export function getPageTypeFromRoute({ params }: { params?: object }): PageType | undefined {
  const { pageType } = (params ?? {}) as PageParams;
  if (!pageType) log(new Warning(MISSING), { ...params });
  return pageType;
}
