import * as metrics from "./metrics";
import { updateStatusBarHeight } from "./statusBarHeight";

test("header heights follow the status bar, which never shrinks to nothing", () => {
  updateStatusBarHeight(59);
  updateStatusBarHeight(0);
  expect(metrics.HEADER_HEIGHT_WITH_STATUSBAR).toBe(44 + 59);
  expect(metrics.COLLAPSIBLE_HEADER_HEIGHT).toBe(44 + 44 + 59);
});
