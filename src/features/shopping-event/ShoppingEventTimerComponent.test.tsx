import { act, render, screen } from "@testing-library/react-native";
import "@/app/texts";
import { serverFlags } from "@/core/flags/flagState";
import { FeatureFlag } from "@/core/flags/ids";
import { ShoppingEventTimerComponent } from "./ShoppingEventTimerComponent";

const NOW = Date.parse("2030-07-01T12:00:00Z");
const HOUR = 3600;
const after = (seconds: number) => new Date(NOW + seconds * 1000).toISOString();
const later = (seconds: number) => act(async () => void jest.advanceTimersByTime(seconds * 1000));
const shown = () => screen.queryAllByTestId("time-component-container").length > 0;
const setFlags = (features: string[]) => {
  serverFlags.value = { features, experiments: [] } as never;
};

beforeEach(() => {
  jest.useFakeTimers({ now: NOW });
  setFlags([]);
});
afterEach(() => jest.useRealTimers());

it("names the day, and counts down in the last 49 hours", async () => {
  await render(<ShoppingEventTimerComponent endDate={after(49 * HOUR)} />);
  expect(screen.getByText(/^Ends Wednesday/)).toBeTruthy();

  await later(60);
  expect(screen.getByText("48h")).toBeTruthy();
  await later(1);
  expect(screen.getByText("58m")).toBeTruthy();
  expect(screen.getByText("59s")).toBeTruthy();
});

it("stops at the end, and starts afresh for the next event in its place", async () => {
  const { rerender } = await render(<ShoppingEventTimerComponent endDate={after(2)} />);
  await later(5);
  expect(screen.getByText("00s")).toBeTruthy();

  await rerender(<ShoppingEventTimerComponent endDate={after(HOUR)} />);
  await later(1);
  expect(screen.getByText("54s")).toBeTruthy();
});

it("counts the seconds from the start in the festive look", async () => {
  setFlags([FeatureFlag.ShoppingEventVisuals]);
  await render(<ShoppingEventTimerComponent endDate={after(72 * HOUR)} />);
  await later(1);
  expect(screen.getByText("71h")).toBeTruthy();
});

it("prefers the event's own words, and shows nothing without an end", async () => {
  const { rerender } = await render(
    <ShoppingEventTimerComponent endDate={after(HOUR)} timerTextOverride="Ends at midnight" />,
  );
  expect(screen.getByText("Ends at midnight")).toBeTruthy();
  expect(shown()).toBe(false);
  for (const endDate of [undefined, "soon"]) {
    await rerender(<ShoppingEventTimerComponent endDate={endDate} />);
    expect(screen.toJSON()).toBeNull();
  }
});
