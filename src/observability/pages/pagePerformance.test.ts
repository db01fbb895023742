import { PageType } from "@/core/currentPage/pageType";
import {
  configurePagePerformance,
  markNetworkRequestEnd,
  markNetworkRequestStart,
  pagePerformance,
  reportInteractiveTime,
} from "./pagePerformance";

const onInteractive = jest.fn();
const onComplete = jest.fn();
const onInteractiveAndComplete = jest.fn();
let pageViewUuid = "";
let pageCount = 0;

beforeEach(() => {
  jest.useFakeTimers();
  jest.clearAllMocks();
  pageViewUuid = `page-${pageCount++}`;
  configurePagePerformance({
    getPageViewUuid: () => pageViewUuid,
    getPageType: () => PageType.Product,
    quietDuration: 1000,
    onInteractive,
    onComplete,
    onInteractiveAndComplete,
  });
});
afterEach(() => jest.useRealTimers());

const at = (millis: number) => jest.advanceTimersByTime(millis);

test("a page is complete once its network has been quiet, at the end of the last request", () => {
  pagePerformance.setPageStartMark();
  const start = Date.now();
  at(100);
  markNetworkRequestStart("first");
  at(1200);
  markNetworkRequestEnd("first");
  at(200);
  markNetworkRequestStart("second");
  at(1100);
  expect(onComplete).not.toHaveBeenCalled();
  markNetworkRequestEnd("second");
  at(999);
  expect(onComplete).not.toHaveBeenCalled();
  at(1);
  expect(onComplete).toHaveBeenCalledWith(
    pageViewUuid,
    expect.objectContaining({ startMark: start, networkCompleteTime: start + 2600, pageType: "product" }),
  );

  markNetworkRequestStart("late");
  markNetworkRequestEnd("late");
  at(5000);
  expect(onComplete).toHaveBeenCalledTimes(1);
});

test("a page without requests completes at 0, and both sides together are reported once", () => {
  pagePerformance.setPageStartMark();
  reportInteractiveTime(80);
  at(1000);
  reportInteractiveTime(90);
  expect(onComplete).toHaveBeenCalledWith(pageViewUuid, expect.objectContaining({ networkCompleteTime: 0 }));
  expect(pagePerformance.getNetworkCompleteTime(pageViewUuid)).toBeNull();
  expect(onInteractive).toHaveBeenCalledTimes(2);
  expect(onInteractiveAndComplete).toHaveBeenCalledTimes(1);
});

test.each([
  ["left for another app", () => pagePerformance.markPageAsBackgrounded(pageViewUuid)],
  ["reached by going back", () => pagePerformance.markPageAsBackNavigation()],
])("a page %s is not measured", (_, exclude) => {
  pagePerformance.setPageStartMark();
  markNetworkRequestStart("request");
  markNetworkRequestEnd("request");
  exclude();
  reportInteractiveTime(80);
  at(5000);
  expect(onInteractive).not.toHaveBeenCalled();
  expect(onComplete).not.toHaveBeenCalled();
});

test("a request belongs to the page on which it began", () => {
  const first = pageViewUuid;
  markNetworkRequestStart("slow");
  pageViewUuid = `${first}-next`;
  pagePerformance.setPageStartMark();
  at(1000);
  expect(onComplete).toHaveBeenCalledWith(pageViewUuid, expect.anything());
  markNetworkRequestEnd("slow");
  at(1000);
  expect(onComplete).toHaveBeenCalledWith(first, expect.anything());
});
