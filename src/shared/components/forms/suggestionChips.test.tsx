import { fireEvent, screen, within } from "@testing-library/react-native";
import { renderApp } from "@/testing/renderApp";
import { SuggestionChipsView } from "./SuggestionChipsView";

const labels = () =>
  screen
    .queryAllByTestId("suggestion-row")
    .map((row) => within(row).getAllByTestId("suggestion-chip").length);

test.each([
  [7, 2, [4, 3]],
  [4, 3, [2, 2]],
  [1, 2, [1]],
  [0, 2, []],
])("%i suggestions in up to %i rows", async (count, rowsCount, expected) => {
  await renderApp(<SuggestionChipsView items={Array.from({ length: count })} rowsCount={rowsCount} />);
  expect(labels()).toEqual(expected);
});

test("the skeleton keeps its shape until the suggestions come", async () => {
  const onChipPress = jest.fn();
  const chips = (isLoading: boolean) => (
    <SuggestionChipsView items={["tea", "lamps"]} isLoading={isLoading} onChipPress={onChipPress} />
  );
  const widths = () => screen.queryAllByTestId("suggestion-placeholder").map(({ props }) => props.style);
  const { rerender } = await renderApp(chips(true));
  const before = widths();
  expect(before).toHaveLength(8);
  await rerender(chips(true));
  expect(widths()).toEqual(before);
  await rerender(chips(false));
  expect(widths()).toEqual([]);
  await fireEvent.press(screen.getByText("lamps"));
  expect(onChipPress).toHaveBeenCalledWith("lamps");
});
