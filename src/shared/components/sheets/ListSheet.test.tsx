import { fireEvent, screen } from "@testing-library/react-native";
import { useState } from "react";
import { Text } from "@/shared/components/text/Text";
import { renderApp } from "@/testing/renderApp";
import { ListSheet } from "./ListSheet";

function Menu() {
  const [isOpen, setIsOpen] = useState(false);
  const [archived, setArchived] = useState(0);
  const toggle = () => setIsOpen((was) => !was);
  const archive = () => setArchived((count) => count + 1);
  return (
    <>
      <Text onPress={toggle}>Menu</Text>
      <ListSheet
        isVisible={isOpen}
        closeSheet={toggle}
        header={{ title: "More" }}
        listData={[
          { text: `Archive (${archived})`, onPress: archive },
          { text: "Done", onPress: toggle },
        ]}
      />
    </>
  );
}

test("a list sheet follows its rows, and an owner that toggles it is told only what the user closed", async () => {
  await renderApp(<Menu />);
  await fireEvent.press(screen.getByText("Menu"));
  await fireEvent.press(screen.getByText("Archive (0)"));
  await fireEvent.press(screen.getByText("Archive (1)"));
  await fireEvent.press(screen.getByText("Done"));
  expect(screen.queryByText("More")).toBeNull();

  await fireEvent.press(screen.getByText("Menu"));
  await fireEvent.press(screen.getByRole("button", { name: "Close" }));
  expect(screen.queryByText("More")).toBeNull();
  await fireEvent.press(screen.getByText("Menu"));
  expect(screen.getByText("More")).toBeOnTheScreen();
});
