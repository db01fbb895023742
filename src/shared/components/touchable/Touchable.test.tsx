import { fireEvent, render, userEvent } from "@testing-library/react-native";
import { Text } from "@/shared/components/text/Text";
import { ConditionalTouchable } from "./ConditionalTouchable";
import { Touchable } from "./Touchable";

test("a disabled touchable says so and takes no press", async () => {
  const onPress = jest.fn();
  const { getByRole } = await render(
    <Touchable accessibilityLabel="Save" disabled onPress={onPress}>
      <Text>Save</Text>
    </Touchable>,
  );
  await userEvent.press(getByRole("button", { name: "Save", disabled: true }));
  expect(onPress).not.toHaveBeenCalled();
});

test("a conditional touchable is a button only with something to press for", async () => {
  const onPress = jest.fn();
  const { queryByRole, getByRole, rerender } = await render(
    <ConditionalTouchable accessibilityLabel="Cash">
      <Text>Cash</Text>
    </ConditionalTouchable>,
  );
  expect(queryByRole("button")).toBeNull();
  await rerender(
    <ConditionalTouchable accessibilityLabel="Cash" onPress={onPress}>
      <Text>Cash</Text>
    </ConditionalTouchable>,
  );
  await fireEvent.press(getByRole("button", { name: "Cash" }));
  expect(onPress).toHaveBeenCalledTimes(1);
});
