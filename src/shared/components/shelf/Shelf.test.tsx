import { screen } from "@testing-library/react-native";
import { Text } from "react-native";
import { renderApp } from "@/testing/renderApp";
import { Shelf } from "./Shelf";

test.each([
  [{ snapScroll: true, cardWidth: 150 }, 158],
  [{ snapScroll: true, cardWidth: 150, spaceBetweenItems: 0 }, 150],
  [{ snapScroll: true }, undefined],
  [{ cardWidth: 150 }, undefined],
])("a shelf with %j stops every %s points", async (props, interval) => {
  await renderApp(<Shelf data={["a"]} renderItem={({ item }) => <Text>{item}</Text>} {...props} />);
  expect(screen.getByTestId("SHELF").props.snapToInterval).toBe(interval);
});
