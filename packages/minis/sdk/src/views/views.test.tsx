import { act, render, screen, userEvent } from "@testing-library/react-native";
import { useVideoPlayer } from "expo-video";
import { theme } from "../theme";
import { Divider, IconButton, ImageBox, PressableAnimated, Text, Video, type VideoHandle } from "./index";

jest.mock("expo-video", () => ({ useVideoPlayer: jest.fn(), VideoView: () => null }));

test("a text inside another keeps the variant and colour around it", async () => {
  await render(
    <Text variant="caption" color="text-critical">
      Only <Text fontWeight="700">today</Text>
    </Text>,
  );
  expect(screen.getByText("today")).not.toHaveStyle({ fontSize: 17 });
  expect(screen.getByText("today")).not.toHaveStyle({ color: theme.colors.text });
  expect(screen.getByText("today")).toHaveStyle({ fontFamily: "GoodSansText-Bold" });
});

test("what is pressed hands on its content, unless it is disabled", async () => {
  const onPress = jest.fn();
  const content = <Text>red</Text>;
  const area = (disabled: boolean) => (
    <PressableAnimated accessibilityLabel="Pick" disabled={disabled} onPress={onPress}>
      {content}
    </PressableAnimated>
  );
  const { rerender } = await render(area(true));
  await userEvent.press(screen.getByRole("button", { name: "Pick" }));
  expect(onPress).not.toHaveBeenCalled();
  await rerender(area(false));
  await userEvent.press(screen.getByRole("button", { name: "Pick" }));
  expect(onPress.mock.calls).toEqual([[content]]);
});

test("a disabled icon button takes no press", async () => {
  const onPress = jest.fn();
  await render(<IconButton name="close" accessibilityLabel="Close" disabled onPress={onPress} />);
  await userEvent.press(screen.getByRole("button", { name: "Close", disabled: true }));
  expect(onPress).not.toHaveBeenCalled();
});

test("a picture without an address shows that it is loading", async () => {
  const { rerender } = await render(<ImageBox height={40} />);
  screen.getByTestId("activity-indicator");
  await rerender(<ImageBox height={40} placeholderSpinner={false} />);
  expect(screen.queryByTestId("activity-indicator")).toBeNull();
});

test("a divider of a kind that nobody knows breaks no screen", async () => {
  await render(<Divider variant={"dotted" as never} />);
  expect(screen.getByTestId("Divider")).toHaveStyle({ backgroundColor: theme.colors["border-secondary"] });
});

describe("a film", () => {
  const listeners = new Map<string, (event: unknown) => void>();
  const player = {
    duration: 8,
    currentTime: 0,
    muted: false,
    play: jest.fn(),
    pause: jest.fn(),
    replay: jest.fn(),
    addListener(name: string, heard: (event: unknown) => void) {
      listeners.set(name, heard);
      return { remove: () => listeners.delete(name) };
    },
  };
  const tell = (name: string, event?: unknown) => act(async () => listeners.get(name)?.(event));
  const source = { uri: "http://localhost/film.mp4" };
  beforeEach(() => {
    jest.clearAllMocks();
    jest.mocked(useVideoPlayer).mockReturnValue(player as never);
  });

  test("tells once that it can play, and each time that it ends", async () => {
    const [onLoad, onEnd] = [jest.fn(), jest.fn()];
    await render(<Video source={source} repeat onLoad={onLoad} onEnd={onEnd} />);
    await tell("statusChange", { status: "readyToPlay" });
    await tell("statusChange", { status: "loading" });
    await tell("statusChange", { status: "readyToPlay" });
    expect(onLoad.mock.calls).toEqual([[{ duration: 8 }]]);
    await tell("playToEnd");
    await tell("playToEnd");
    expect(onEnd).toHaveBeenCalledTimes(2);
    expect(player.replay).toHaveBeenCalledTimes(2);
  });

  test("starts over when it is played from its end, but not from where it was moved to", async () => {
    let handle: VideoHandle | null = null;
    const film = (paused: boolean) => (
      <Video
        ref={(given) => {
          handle = given;
        }}
        source={source}
        paused={paused}
      />
    );
    const { rerender } = await render(film(false));
    const pauseAndPlay = async () => {
      await rerender(film(true));
      await rerender(film(false));
    };
    await tell("playToEnd");
    await pauseAndPlay();
    expect(player.replay).toHaveBeenCalledTimes(1);
    await tell("playToEnd");
    (handle as VideoHandle | null)?.seek(3);
    await pauseAndPlay();
    expect(player.currentTime).toBe(3);
    expect(player.replay).toHaveBeenCalledTimes(1);
  });
});
