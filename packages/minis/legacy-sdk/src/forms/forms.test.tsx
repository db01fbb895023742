import { screen, userEvent } from "@testing-library/react-native";
import { renderLegacyMini } from "@/testing/renderMini";
import { ImageMultipleChoice, MultipleChoice } from "./index";

const choices = ["Yes", "No", "Maybe"].map((label) => ({
  label,
  value: label.toLowerCase(),
  disabled: label === "Maybe",
}));
const chosen = () =>
  screen
    .getAllByRole("togglebutton")
    .filter(({ props }) => props.accessibilityState.checked)
    .map(({ props }) => props.accessibilityLabel);

test("which answers are chosen is up to the mini", async () => {
  const onChoiceSelected = jest.fn();
  await renderLegacyMini(
    <MultipleChoice choices={choices} selectedIndexes={[0, 2]} onChoiceSelected={onChoiceSelected} />,
  );
  await userEvent.press(screen.getByText("No"));
  await userEvent.press(screen.getByText("Maybe"));
  expect(onChoiceSelected.mock.calls).toEqual([[1, "no"]]);
  expect(chosen()).toEqual(["Yes", "Maybe"]);
});

test("pictures remember the last one by themselves, unless the mini says which", async () => {
  const onChoiceSelected = jest.fn();
  const props = { choices, onChoiceSelected };
  const { rerender } = await renderLegacyMini(<ImageMultipleChoice {...props} />);
  await userEvent.press(screen.getByText("No"));
  expect(onChoiceSelected.mock.calls).toEqual([[1, "no"]]);
  expect(chosen()).toEqual(["No"]);
  await rerender(<ImageMultipleChoice {...props} selectedIndexes={[0]} />);
  expect(chosen()).toEqual(["Yes"]);
});
