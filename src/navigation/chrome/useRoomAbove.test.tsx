import { type Signal, signal } from "@preact/signals-react";
import { act, screen } from "@testing-library/react-native";
import { Text } from "@/shared/components/text/Text";
import { renderScreen } from "@/testing/renderScreen";
import { useRoomAbove } from "./useRoomAbove";

const isThere = signal(false);
const isPageShown = signal(false);
let room: ReturnType<typeof useRoomAbove>;

function Page() {
  room = useRoomAbove({ isThere, isPageShown });
  return <Text>{isThere.value && room.hasRoom.value ? "Notice" : "Page"}</Text>;
}

const turnOn = (state: Signal<boolean>) =>
  act(async () => {
    state.value = true;
  });

beforeEach(() => {
  isThere.value = false;
  isPageShown.value = false;
});

test("what comes late waits for the next visit", async () => {
  const { cover, comeBack } = await renderScreen(<Page />);
  await turnOn(isPageShown);
  await turnOn(isThere);
  screen.getByText("Page");
  await cover();
  await comeBack();
  screen.getByText("Notice");
});

test.each(["before the page shows", "on another page"])(
  "what was asked for %s comes at any time",
  async (when) => {
    const { cover, comeBack } = await renderScreen(<Page />);
    if (when === "on another page") {
      await turnOn(isPageShown);
      await cover();
    }
    await act(async () => room.letIn());
    if (when === "on another page") await comeBack();
    else await turnOn(isPageShown);
    await turnOn(isThere);
    screen.getByText("Notice");
  },
);
