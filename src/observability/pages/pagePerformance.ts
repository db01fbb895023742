import { PageType } from "@/core/currentPage/pageType";

interface PageRequest {
  id: string;
  pageViewUuid: string;
  startTime: number;
  /** Absent while the request is open. */
  endTime?: number;
}

/** The timings of one page view. Moments are milliseconds since the epoch. */
interface PageRecord {
  startMark: number;
  networkRequests: Map<string, PageRequest>;
  /** The end of the last request; 0 when the page view got by without any. */
  networkCompleteTime?: number;
  isComplete?: boolean;
  quietTimer?: ReturnType<typeof setTimeout>;
  /** A duration. */
  interactiveTime?: number;
  /** Shown again or left for another app: its timings would say nothing about the page. */
  isBackNavigation?: boolean;
  isBackgrounded?: boolean;
  onInteractiveAndCompleteCallbackFired?: boolean;
  wasEverMajorityPlaceholders?: boolean;
  pageType?: PageType;
}

export type PageCallback = (pageViewUuid: string, record: PageRecord) => void;

interface Settings {
  getPageViewUuid: () => string | undefined;
  getPageType: () => PageType;
  quietDuration: number;
  onInteractive?: PageCallback;
  onComplete?: PageCallback;
  onInteractiveAndComplete?: PageCallback;
}

/** Older page views are forgotten: nothing is reported of them any more. */
const REMEMBERED_PAGES = 50;

const pages = new Map<string, PageRecord>();
const openRequests = new Map<string, PageRequest>();

let settings: Settings = {
  getPageViewUuid: () => undefined,
  getPageType: () => PageType.Unknown,
  quietDuration: 1000,
};

/** The provider tells, at each render, whose page views are measured and who hears of them. */
export function configurePagePerformance(next: Settings) {
  settings = next;
}

const currentPage = () => settings.getPageViewUuid() || "unknown";
const isExcluded = (page: PageRecord) => Boolean(page.isBackNavigation || page.isBackgrounded);
const copyOf = (page: PageRecord) => ({ ...page, networkRequests: new Map(page.networkRequests) });

/** The page view's record as long as it is measured. */
function measuredPage(pageViewUuid: string) {
  const page = pages.get(pageViewUuid);
  return page && !isExcluded(page) ? page : undefined;
}

function addPage(pageViewUuid: string) {
  const page: PageRecord = { startMark: Date.now(), networkRequests: new Map() };
  pages.set(pageViewUuid, page);
  const [oldest] = pages.keys();
  if (pages.size > REMEMBERED_PAGES && oldest !== undefined) {
    clearTimeout(pages.get(oldest)?.quietTimer);
    pages.delete(oldest);
  }
  return page;
}

/** Some screens name their page type only once they are drawn, so it is read again at each step. */
function notePageType(pageViewUuid: string, page: PageRecord) {
  if (pageViewUuid !== settings.getPageViewUuid()) return;
  const pageType = settings.getPageType();
  if (pageType !== PageType.Unknown) page.pageType = pageType;
}

function reportWhenInteractiveAndComplete(pageViewUuid: string, page: PageRecord) {
  const { onInteractiveAndComplete } = settings;
  if (!onInteractiveAndComplete || page.onInteractiveAndCompleteCallbackFired) return;
  if (page.interactiveTime === undefined || page.networkCompleteTime === undefined) return;
  page.onInteractiveAndCompleteCallbackFired = true;
  onInteractiveAndComplete(pageViewUuid, copyOf(page));
}

function completeAfterQuiet(pageViewUuid: string, page: PageRecord) {
  clearTimeout(page.quietTimer);
  page.quietTimer = setTimeout(() => {
    page.quietTimer = undefined;
    if (page.isComplete || isExcluded(page)) return;
    notePageType(pageViewUuid, page);
    page.networkCompleteTime = Math.max(
      0,
      ...[...page.networkRequests.values()].map(({ endTime }) => endTime ?? 0),
    );
    page.isComplete = true;
    settings.onComplete?.(pageViewUuid, copyOf(page));
    reportWhenInteractiveAndComplete(pageViewUuid, page);
  }, settings.quietDuration);
}

const hasOpenRequest = (page: PageRecord) =>
  [...page.networkRequests.values()].some(({ endTime }) => endTime === undefined);

function resetQuietTimer(pageViewUuid: string) {
  const page = measuredPage(pageViewUuid);
  if (!page || page.isComplete) return;
  clearTimeout(page.quietTimer);
  page.quietTimer = undefined;
  if (!hasOpenRequest(page)) completeAfterQuiet(pageViewUuid, page);
}

export function markNetworkRequestStart(id: string, pageViewUuid = currentPage()) {
  const request: PageRequest = { id, pageViewUuid, startTime: Date.now() };
  openRequests.set(id, request);
  const page = pages.get(pageViewUuid) ?? addPage(pageViewUuid);
  page.networkRequests.set(id, request);
  notePageType(pageViewUuid, page);
  resetQuietTimer(pageViewUuid);
}

export function markNetworkRequestEnd(id: string) {
  const request = openRequests.get(id);
  if (!request) return;
  openRequests.delete(id);
  request.endTime = Date.now();
  resetQuietTimer(request.pageViewUuid);
}

export function reportInteractiveTime(interactiveTime: number) {
  const pageViewUuid = currentPage();
  const page = measuredPage(pageViewUuid);
  if (!page) return;
  notePageType(pageViewUuid, page);
  page.interactiveTime = interactiveTime;
  settings.onInteractive?.(pageViewUuid, copyOf(page));
  reportWhenInteractiveAndComplete(pageViewUuid, page);
}

/** The timings of page views, for code inside and outside components. */
export const pagePerformance = {
  /** Called when a page view begins, right after it got its uuid. */
  setPageStartMark() {
    const pageViewUuid = currentPage();
    const known = pages.get(pageViewUuid);
    const page = known ?? addPage(pageViewUuid);
    notePageType(pageViewUuid, page);
    if (!known) completeAfterQuiet(pageViewUuid, page);
  },
  getPageStartMark: (pageViewUuid: string) => pages.get(pageViewUuid)?.startMark,
  markNetworkRequestStart: (id: string) => markNetworkRequestStart(id),
  markNetworkRequestEnd,
  isPageNetworkComplete(pageViewUuid: string) {
    const page = pages.get(pageViewUuid);
    return !page || !hasOpenRequest(page);
  },
  getPageNetworkRequests: (pageViewUuid: string) => [
    ...(pages.get(pageViewUuid)?.networkRequests.values() ?? []),
  ],
  getNetworkCompleteTime: (pageViewUuid: string) => pages.get(pageViewUuid)?.networkCompleteTime || null,
  setQuietDuration(quietDuration: number) {
    settings = { ...settings, quietDuration };
  },
  /** The current page view was reached by going back. Called after `setPageStartMark`. */
  markPageAsBackNavigation() {
    const page = pages.get(currentPage());
    if (page) page.isBackNavigation = true;
  },
  markPageAsBackgrounded(pageViewUuid: string) {
    const page = pages.get(pageViewUuid);
    if (page) page.isBackgrounded = true;
  },
  reportInteractiveTime,
  isPageBackNavigation: (pageViewUuid: string) => pages.get(pageViewUuid)?.isBackNavigation ?? false,
  isPageBackgrounded: (pageViewUuid: string) => pages.get(pageViewUuid)?.isBackgrounded ?? false,
  getInteractiveTime: (pageViewUuid: string) => pages.get(pageViewUuid)?.interactiveTime || null,
  markPageAsMajorityPlaceholders(pageViewUuid: string) {
    const page = measuredPage(pageViewUuid);
    if (page) page.wasEverMajorityPlaceholders = true;
  },
  wasPageEverMajorityPlaceholders: (pageViewUuid: string) =>
    pages.get(pageViewUuid)?.wasEverMajorityPlaceholders ?? false,
  getPageType: (pageViewUuid: string) => pages.get(pageViewUuid)?.pageType,
};

export const usePagePerformance = () => pagePerformance;
