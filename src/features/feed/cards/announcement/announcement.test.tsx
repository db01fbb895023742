import { fireEvent, screen, waitFor } from "@testing-library/react-native";
import type { ContentNode } from "@/features/feed/types";
import { cache } from "@/network/cache/cache";
import { renderApp } from "@/testing/renderApp";
import { FeedAnnouncementCard } from "./FeedAnnouncementCard";

const item = {
  __typename: "AnnouncementCard",
  id: "a1",
  title: { text: "Track every parcel", fontColor: "text-critical", style: "heroic" },
  dismissible: true,
  xPos: 0,
  yPos: 0,
} as ContentNode<"AnnouncementCard">;

const keep = () => {
  const data = { __typename: "AnnouncementCard", id: "a1", dismissible: true };
  cache.restore({ "AnnouncementCard:a1": data, "ListSection:": { __typename: "ListSection", id: "" } });
};
const kept = () => Object.keys(cache.extract()).filter((id) => /AnnouncementCard:a1|ListSection:$/.test(id));

test.each([
  [
    "leaves, and the section stays",
    { sections: [{ __typename: "ListSection", id: "s2" }] },
    ["ListSection:"],
  ],
  ["takes its empty section along", { sections: [] }, ["AnnouncementCard:a1"]],
  [
    "stays when the server refuses",
    { sections: null, userErrors: [{ __typename: "UserError", field: null, message: "No" }] },
    ["AnnouncementCard:a1", "ListSection:"],
  ],
])("a closed announcement %s", async (_case, answer, left) => {
  const payload = { __typename: "AnnouncementDismissPayload", userErrors: [], ...answer };
  const { requests } = await renderApp(<FeedAnnouncementCard item={item} />, {
    network: { AnnouncementDismiss: { announcementDismiss: payload } },
  });
  keep();
  await fireEvent.press(await screen.findByLabelText("Dismiss"));
  await waitFor(() => expect(requests.some(({ name }) => name === "AnnouncementDismiss")).toBe(true));
  await waitFor(() => expect(kept()).toEqual(left));
});
