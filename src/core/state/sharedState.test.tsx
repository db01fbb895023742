import { act, render, screen } from "@testing-library/react-native";
import { Text } from "react-native";
import { useSharedState, useSharedStateSetter } from "./sharedState";

test("a write reaches every reader and re-renders no mere writer", async () => {
  let write: (value: string | undefined) => void = () => {};
  let writerRenders = 0;
  const Reader = () => <Text>{useSharedState("deepLink", undefined).value ?? "none"}</Text>;
  const Writer = () => {
    writerRenders += 1;
    write = useSharedStateSetter("deepLink", undefined).setValue;
    return null;
  };
  await render(
    <>
      <Reader />
      <Reader />
      <Writer />
    </>,
  );
  expect(screen.getAllByText("none")).toHaveLength(2);
  await act(async () => write("tovoapp://offers"));
  expect(screen.getAllByText("tovoapp://offers")).toHaveLength(2);
  expect(writerRenders).toBe(1);
});
