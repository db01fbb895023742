import { fireEvent, screen, waitFor } from "@testing-library/react-native";
import { useEventBusConsumer } from "@/core/eventBus";
import { sharedSlot } from "@/core/state/sharedState";
import { useQuery } from "@/network/hooks/useQuery";
import { renderApp } from "@/testing/renderApp";
import { FollowButton } from "./FollowButton";
import { RezeFollowedDocument } from "./follow.generated";

const toast = sharedSlot("toastDescription", null);
const heard: unknown[] = [];
const onFollowPress = jest.fn();
beforeEach(() => {
  heard.length = 0;
  toast.value = null;
  onFollowPress.mockClear();
});

function Button({ id = "5", followedByMe = false }) {
  useEventBusConsumer({
    eventIds: ["reze_follow_change", "reze_follow_was_changed"],
    observer: (_, eventId) => heard.push(eventId),
  });
  return <FollowButton rezeId={id} followedByMe={followedByMe} onFollowPress={onFollowPress} />;
}

/** As the server knows it. */
function Store() {
  const { data } = useQuery(RezeFollowedDocument, { variables: { id: "5" } });
  return data ? <Button followedByMe={!!data.reze?.followedByMe} /> : null;
}

const press = (name: string) => fireEvent.press(screen.getByRole("button", { name }));
const answer = (field: string, followedByMe: boolean) => ({
  [field]: { reze: { __typename: "Reze", id: "5", followedByMe } },
});

test("a store counts as followed at once, and others hear of it before and after the server agrees", async () => {
  let agree = (_: unknown) => {};
  const { requests } = await renderApp(<Button />, {
    network: {
      RezeFollow: () => new Promise((resolve) => (agree = resolve)),
      RezeUnfollow: answer("rezeUnfollow", false),
    },
  });
  await press("Follow");
  expect(screen.getByRole("button", { name: "Following" })).toBeOnTheScreen();
  await waitFor(() => expect(requests).toHaveLength(1));
  expect(heard).toEqual(["reze_follow_change"]);

  agree(answer("rezeFollow", true));
  await waitFor(() => expect(onFollowPress).toHaveBeenCalledWith("follow", "5"));
  expect(heard).toEqual(["reze_follow_change", "reze_follow_was_changed"]);

  await press("Following");
  await waitFor(() => expect(onFollowPress).toHaveBeenCalledWith("unfollow", "5"));
});

test("who changes their mind at once is heard in that order, and sees the last wish", async () => {
  const answers: (() => void)[] = [];
  const later = (data: object) => () => new Promise((resolve) => answers.push(() => resolve(data)));
  const { requests, rerender } = await renderApp(<Button />, {
    network: {
      RezeFollow: later(answer("rezeFollow", true)),
      RezeUnfollow: later(answer("rezeUnfollow", false)),
    },
  });
  await press("Follow");
  await press("Following");
  await waitFor(() => expect(requests.map(({ name }) => name)).toEqual(["RezeFollow"]));
  answers[0]?.();
  await rerender(<Button followedByMe />);
  expect(screen.getByRole("button", { name: "Follow" })).toBeOnTheScreen();
  await waitFor(() => expect(requests.map(({ name }) => name)).toEqual(["RezeFollow", "RezeUnfollow"]));
  answers[1]?.();
  await waitFor(() => expect(onFollowPress).toHaveBeenLastCalledWith("unfollow", "5"));
});

test.each([
  ["an error", new Error("no")],
  ["no store", { rezeFollow: { reze: null } }],
])("a follow that the server answers with %s is taken back", async (_case, RezeFollow) => {
  await renderApp(<Button />, { network: { RezeFollow } });
  await press("Follow");
  await waitFor(() => expect(toast.peek()).toMatchObject({ type: "error" }));
  expect(screen.getByRole("button", { name: "Follow" })).toBeOnTheScreen();
  expect(onFollowPress).not.toHaveBeenCalled();
});

test.each([
  ["at once, it is followed as if nothing had happened", 0, null],
  ["later, the button follows", 2, { type: "error" }],
])("when the server can tell of a lost answer %s", async (_case, failures, told) => {
  let isFollowed = false;
  let unreachable = failures;
  const lose = () => {
    throw new TypeError("Network request failed");
  };
  await renderApp(<Store />, {
    network: {
      RezeFollow: () => {
        isFollowed = true;
        return lose();
      },
      RezeFollowed: () =>
        isFollowed && unreachable-- > 0
          ? lose()
          : { reze: { __typename: "Reze", id: "5", followedByMe: isFollowed } },
    },
  });
  await screen.findByRole("button", { name: "Follow" });
  await press("Follow");
  if (told) await waitFor(() => expect(toast.peek()).toMatchObject(told));
  else await waitFor(() => expect(onFollowPress).toHaveBeenCalledWith("follow", "5"));
  await screen.findByRole("button", { name: "Following" });
  expect(toast.peek()?.type).toBe(told?.type);
});

test("the button starts anew with another store, and with news from the server", async () => {
  const { rerender } = await renderApp(<Button />, { network: { RezeFollow: answer("rezeFollow", true) } });
  await press("Follow");
  await rerender(<Button id="6" />);
  expect(screen.getByRole("button", { name: "Follow" })).toBeOnTheScreen();
  await rerender(<Button id="6" followedByMe />);
  expect(screen.getByRole("button", { name: "Following" })).toBeOnTheScreen();
});
