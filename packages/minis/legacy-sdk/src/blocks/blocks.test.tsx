/*
 * Renders blocks as they would stand in different places of the app and checks the space above
 * them, the single impression, what a press does and how a survey shortens its list. The first
 * test catches reports through a provider of its own, while the next two read the calls that
 * renderLegacyMini records. The survey test presses its way through one rendered survey, so its
 * steps depend on their order.
 */
import { screen, userEvent } from "@testing-library/react-native";
import { StyleSheet, Text } from "react-native";
import { renderLegacyMini } from "@/testing/renderMini";
import { TovoActionsProvider } from "../bridge";
import type { ExtensionTarget } from "../targets";
import { theme } from "../theme";
import { Button, ExtensionProviders, SurveySingleResponse } from "./index";

const impression = { type: "impression" };

// Each row holds a place, the top margin expected there and the reports expected from it. The
// third place has no entry in the spacing table, so it gets no margin but is still reported.
// Without any place there is neither.
test.each<[ExtensionTarget | undefined, number | undefined, object[]]>([
  ["tovo.store.block.render", 16, [impression]],
  ["tovo.order-management.visit-reze.render-after", 8, [impression]],
  ["tovo.order-confirmation-page.order-details.render-after", undefined, [impression]],
  [undefined, undefined, []],
])("a block in %s begins %s points below, and is reported once", async (target, space, reported) => {
  const reports: unknown[] = [];
  // Each call makes a new reportEvent, so the second render can't count on an unchanged function
  // to keep the effect from running again.
  const actions = () => ({ reportEvent: async (event: object) => reports.push(event) }) as never;
  const block = (text: string) => (
    <TovoActionsProvider value={actions()}>
      <ExtensionProviders>
        <Text>{text}</Text>
      </ExtensionProviders>
    </TovoActionsProvider>
  );
  const { rerender } = await renderLegacyMini(block("Sale"), {
    extensionContext: target && { extensionTarget: target },
  });
  await rerender(block("Sold out"));
  expect(reports).toEqual(reported);
  const frame = screen.getByText("Sold out").parent;
  expect(StyleSheet.flatten(frame?.props.style)?.marginTop).toBe(space);
});

test("a block in a mini that was opened from another one is no block of a page", async () => {
  // The key is present although its value is undefined. The reporter asks with "in", so this alone
  // is enough to make it stay silent.
  const extensionContext = { extensionTarget: "tovo.store.block.render", extraData: undefined } as const;
  const { calls } = await renderLegacyMini(<Button text="See all" />, { extensionContext });
  expect(calls).toEqual([]);
});

test("a button looks as the page around it and opens the mini, unless it is told otherwise", async () => {
  const onPress = jest.fn();
  const { calls } = await renderLegacyMini(
    <>
      <Button text="See all" />
      <Button text="Own" variant="secondary" onPress={onPress} />
    </>,
    { extensionContext: { extensionTarget: "tovo.order-management.visit-reze.render-after" } },
  );
  const colorOf = (name: string) =>
    StyleSheet.flatten(screen.getByRole("button", { name }).props.style).backgroundColor;
  expect(colorOf("See all")).toBe(theme.colors["bg-fill-secondary"]);
  expect(colorOf("Own")).not.toBe(colorOf("See all"));
  await userEvent.press(screen.getByText("Own"));
  await userEvent.press(screen.getByText("See all"));
  expect(onPress).toHaveBeenCalledTimes(1);
  // Other calls, such as the block's impression, may be recorded too, so only the openMiniViewer
  // ones are counted.
  expect(calls.filter(({ action }) => action === "openMiniViewer")).toHaveLength(1);
});

test("a survey shows five answers at most, and a second press takes one back", async () => {
  const onChoiceSelected = jest.fn();
  const choices = ["a", "b", "c", "d", "e", "f"].map((value) => ({ label: value.toUpperCase(), value }));
  const survey = (count: number) => (
    <SurveySingleResponse
      title="How was it?"
      choices={choices.slice(0, count)}
      seeMoreChoice={{ label: "More", value: "more" }}
      singleQuestionSurvey
      onChoiceSelected={onChoiceSelected}
    />
  );
  const { rerender } = await renderLegacyMini(survey(5));
  expect(screen.getAllByRole("radio")).toHaveLength(5);
  expect(screen.queryByText("More")).toBeNull();
  await rerender(survey(6));
  // Six answers are one too many: a to d stay radio buttons, and "More" takes the fifth place as a
  // plain button.
  expect(screen.getAllByRole("radio")).toHaveLength(4);
  await userEvent.press(screen.getByText("More"));
  await userEvent.press(screen.getByText("B"));
  expect(screen.getByRole("radio", { name: "B" })).toBeChecked();
  await userEvent.press(screen.getByText("B"));
  expect(screen.getByRole("radio", { name: "B" })).not.toBeChecked();
  // "More" reports index 4, its place in the shortened list. Taking B back reports the same pair
  // as choosing it, so the callback alone doesn't tell the two apart.
  expect(onChoiceSelected.mock.calls).toEqual([
    [4, "more"],
    [1, "b"],
    [1, "b"],
  ]);
});
