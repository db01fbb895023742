/*
 * Checks which colours PaletteSelector reports by calling its scroll handlers directly and
 * pressing its pills, since no real scrolling happens here.
 */
import { act, fireEvent, screen } from "@testing-library/react-native";
import { useState } from "react";
import * as Reanimated from "react-native-reanimated";
import { renderMini } from "@/testing/renderMini";
import { PaletteSelector } from "./PaletteSelector";

// The library's double keeps no values.
const makeValue = Reanimated.useSharedValue;
// The state's initialiser makes the value once per mount, so offset and isBusy last from render to
// render.
jest
  .spyOn(Reanimated, "useSharedValue")
  .mockImplementation((initial) => useState(() => makeValue(initial))[0] as never);

const data = ["#111111", "#222222", "#333333", "#444444"].map((hex) => ({ name: `Color ${hex}`, hex }));

type Scroll = Record<"onMomentumBegin" | "onMomentumEnd", (event: { contentOffset: { x: number } }) => void>;

test("the color in the middle is the chosen one, wherever the phone stops, and a gliding strip takes no press", async () => {
  const handlers = jest.spyOn(Reanimated, "useAnimatedScrollHandler");
  const handleColorChange = jest.fn();
  await renderMini(
    <PaletteSelector
      data={data}
      currentIndex={0}
      handleColorChange={handleColorChange}
      handleShare={jest.fn()}
    />,
  );
  // Fetched anew at each use, because the latest handler knows the latest selectedIndex.
  const scroll = () => handlers.mock.lastCall?.[0] as unknown as Scroll;
  const at = (x: number) => ({ contentOffset: { x } });
  // Empties the record as it reads, so each check sees only what is new.
  const reported = () => handleColorChange.mock.calls.splice(0).flat();
  expect(reported()).toEqual(["#111111"]);

  scroll().onMomentumBegin(at(0));
  await fireEvent.press(screen.getByRole("button", { name: "Color #222222" }));
  expect(reported()).toEqual([]);
  await act(async () => {
    // 542.9 / 181 is just under 3 and rounds to 3, the fourth colour. The timeout lets the
    // scheduled report run.
    scroll().onMomentumEnd(at(542.9));
    await new Promise((done) => setTimeout(done));
  });
  expect(reported()).toEqual(["#444444"]);

  await fireEvent.press(screen.getByRole("button", { name: "Color #222222" }));
  // Falls within the pause after the press before it, so only that one counts.
  await fireEvent.press(screen.getByRole("button", { name: "Color #333333" }));
  expect(reported()).toEqual(["#222222"]);
});
