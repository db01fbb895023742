import { fireEvent, screen } from "@testing-library/react-native";
import { renderApp } from "@/testing/renderApp";
import { chunkPrediction } from "./chunkPrediction";
import { SearchPredictionItem } from "./SearchPredictionItem";

test.each([
  ["boots", "Red BOOTS", ["Red ", "[BOOTS]"]],
  ["art", "smart art print", ["smart ", "[art]", " print"]],
  ["oo", "boots", ["b", "[oo]", "ts"]],
  ["c++ (", "c++ (book)", ["[c++ (]", "book)"]],
  ["boots ", "boots", ["[boots]"]],
  ["hats", "boots", ["boots"]],
  [" ", "red boots", ["red boots"]],
])("of %j typed, %j shows", (query, term, pieces) => {
  const shown = chunkPrediction(query, term).map(({ chunk, matches }) => (matches ? `[${chunk}]` : chunk));
  expect(shown).toEqual(pieces);
});

test("a press takes the whole term, not what was typed of it", async () => {
  const onTap = jest.fn();
  await renderApp(
    <SearchPredictionItem item="red boots" query="red" index={3} onTap={onTap} testID="prediction" />,
  );
  await fireEvent.press(screen.getByTestId("prediction"));
  expect(onTap).toHaveBeenCalledWith({ query: "red boots", index: 3 });
});
