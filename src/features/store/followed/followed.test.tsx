import { fireEvent, screen, waitFor } from "@testing-library/react-native";
import { analyticsReporter } from "@/analytics/quillet/pipeline/reporter";
import { renderScreen } from "@/testing/renderScreen";
import { FollowedShopsScreen } from "./FollowedShopsScreen";

const store = (id: string) => ({ __typename: "Reze", id, name: `Store ${id}`, followedByMe: true });
const followed = {
  shopsFollowed: {
    __typename: "RezeConnection",
    nodes: [store("1"), store("2")],
    pageInfo: { __typename: "PageInfo", hasNextPage: false, endCursor: null },
  },
};

test("a store leaves the list of the followed ones once the server has agreed, and not before", async () => {
  const reported = jest.spyOn(analyticsReporter, "reportEvent");
  const answers = [null, { reze: { __typename: "Reze", id: "1", followedByMe: false } }];
  await renderScreen(<FollowedShopsScreen />, {
    network: { ShopsFollowed: followed, RezeUnfollow: () => ({ rezeUnfollow: answers.shift() }) },
  });
  await screen.findByText("Store 1");
  const unfollow = () => fireEvent.press(screen.getAllByTestId("FOLLOWED_REZE_FOLLOW_BUTTON")[0] as never);

  await unfollow();
  await waitFor(() => expect(answers).toHaveLength(1));
  await waitFor(() => expect(screen.getAllByRole("button", { name: "Following" })).toHaveLength(2));
  screen.getByText("Store 1");

  await unfollow();
  await waitFor(() => expect(screen.queryByText("Store 1")).toBeNull());
  screen.getByText("Store 2");
  expect(reported).toHaveBeenCalledWith(
    expect.objectContaining({ type: "entity_interaction", entityId: "1", interactionType: "unfollow_reze" }),
    expect.anything(),
  );
});
