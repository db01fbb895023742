import { act, render } from "@testing-library/react-native";
import type { ReactNode } from "react";
import { Dimensions } from "react-native";
import { PlaceholderAccumulatorContext } from "@/observability/placeholderContext";
import { FullScreenPlaceholder } from "./FullScreenPlaceholder";
import { PlaceholderBox } from "./PlaceholderBox";

// Stands for the browser's observer. Every box is 200 by 100 points, half of it above the window.
let reportAll: (isIntersecting: boolean) => void = () => {};
class Observer {
  constructor(callback: (entries: unknown[]) => void) {
    const targets = new Set<unknown>();
    reportAll = (isIntersecting) =>
      callback([...targets].map((target) => ({ target, isIntersecting, intersectionRatio: 0.5 })));
    Object.assign(this, {
      observe: (target: object) => {
        Object.assign(target, {
          measureInWindow: (tell: (...box: number[]) => void) => tell(0, -50, 200, 100),
        });
        targets.add(target);
      },
      unobserve: (target: object) => targets.delete(target),
    });
  }
}
beforeAll(() => Object.assign(globalThis, { IntersectionObserver: Observer }));
afterAll(() => Reflect.deleteProperty(globalThis, "IntersectionObserver"));

async function areasReportedBy(placeholder: ReactNode) {
  const areas: unknown[] = [];
  const reports = { dead: false, reportVisibleArea: (_id: string, area: unknown) => areas.push(area) };
  const { unmount } = await render(
    <PlaceholderAccumulatorContext value={reports}>{placeholder}</PlaceholderAccumulatorContext>,
  );
  await act(async () => reportAll(true));
  await unmount();
  return areas;
}

const gone = { width: 0, height: 0 };

test("a box tells how much of it is seen, and when it has gone", async () => {
  expect(await areasReportedBy(<PlaceholderBox />)).toEqual([{ width: 200, height: 50 }, gone]);
});

test("a full-screen placeholder counts as the whole window, whatever it holds", async () => {
  const { width, height } = Dimensions.get("window");
  const areas = await areasReportedBy(
    <FullScreenPlaceholder>
      <PlaceholderBox />
    </FullScreenPlaceholder>,
  );
  expect(areas).toEqual([{ width, height }, gone]);
});
