import { fireEvent, screen } from "@testing-library/react-native";
import { Text } from "react-native";
import { renderApp } from "@/testing/renderApp";
import { Collapsible } from "./Collapsible";

const Section = ({ id, text }: { id: string; text: string }) => (
  <Collapsible id={id}>
    <Collapsible.Trigger />
    <Collapsible.Container>
      <Text>{text}</Text>
    </Collapsible.Container>
  </Collapsible>
);
const triggers = () => screen.getAllByRole("button", { name: "Show or hide this section" });

test("a press folds away all sections of that id; a row that shows another section has that one's state", async () => {
  const { rerender } = await renderApp(
    <>
      <Section id="a" text="first" />
      <Section id="a" text="twin" />
      <Section id="b" text="other" />
    </>,
  );
  await fireEvent.press(triggers()[0] as never);
  expect(screen.queryByText("first")).toBeNull();
  expect(screen.queryByText("twin")).toBeNull();
  expect(screen.getByText("other")).toBeVisible();
  expect(triggers().map(({ props }) => props.accessibilityState.expanded)).toEqual([false, false, true]);

  await rerender(<Section id="c" text="new" />);
  expect(screen.getByText("new")).toBeVisible();
  await fireEvent.press(triggers()[0] as never);
  await rerender(<Section id="b" text="other" />);
  expect(screen.getByText("other")).toBeVisible();
});
