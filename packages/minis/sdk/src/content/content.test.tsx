/*
 * Renders content components and hooks inside a mini whose network answers are given by each test.
 * The first tests follow a record from the query through mapping to what ContentWrapper hands its
 * children, and on to the feedback sheet. Those on making content run the newer and the older hook
 * against the same answer, since the two report a refusal differently. The last one reads the
 * grids' texts in the order they are drawn.
 */
import { act, fireEvent, screen } from "@testing-library/react-native";
import { Text } from "react-native";
import { renderMini } from "@/testing/renderMini";
import { ContentWrapper } from "./ContentWrapper";
import { Grid, ProductCardGrid } from "./Grid";
import { useContentActions, useCreateContentDeprecated } from "./useContentActions";

/**
 * As the server would send it: `externalId` and `description` are absent, and SECRET is a
 * visibility that the mapping doesn't know.
 */
const record = {
  __typename: "Content",
  id: "gid://tovoapp/MinisContent/1",
  publicId: "1",
  title: "My season",
  visibility: ["SECRET", "LINKABLE"],
  shareableUrl: "https://app.example/mc/1",
  image: { __typename: "Image", id: null, url: "https://a.example/b" },
  products: null,
};

test("shared content is shown once it is there, and a long press asks what is wrong with it", async () => {
  const { calls, requests } = await renderMini(
    <ContentWrapper publicId="1">
      {({ content, loading }) => <Text>{loading ? "Loading" : JSON.stringify(content)}</Text>}
    </ContentWrapper>,
    { network: { MinisContentItems: { content: [record] } } },
  );
  const text = await screen.findByText(/My season/);
  // Absent fields have to arrive as null, since JSON.stringify would drop undefined ones and the
  // comparison would then fail. SECRET is filtered out.
  expect(JSON.parse(text.props.children)).toEqual({
    publicId: "1",
    externalId: null,
    title: "My season",
    description: null,
    visibility: ["LINKABLE"],
    shareableUrl: "https://app.example/mc/1",
    image: { id: null, url: "https://a.example/b", width: null, height: null },
    products: null,
  });
  // `toEqual` ignores keys that are undefined, so the `externalId` that ContentWrapper passes on
  // without a value makes no difference here.
  expect(requests[0]?.sent).toEqual({ identifiers: [{ publicId: "1" }] });
  // The event climbs from the text to the nearest ancestor that handles it, which is the Touchable
  // in ContentMonitor.
  await fireEvent(text, "longPress");
  expect(calls).toEqual([{ action: "showFeedbackSheet", parameters: { publicId: "1" } }]);
});

test("for content that is gone, the mini says so", async () => {
  await renderMini(
    <ContentWrapper publicId="2">
      {({ content, loading }) => <Text>{loading ? "Loading" : (content?.title ?? "Gone")}</Text>}
    </ContentWrapper>,
    { network: { MinisContentItems: { content: [] } } },
  );
  // An empty answer ends the loading without an item, so the children are called with no content
  // and no ContentMonitor stands around them.
  await screen.findByText("Gone");
});

describe("making content", () => {
  const wish = { title: "My season", imageUrl: "https://a.example/b" };

  async function make(answer: unknown) {
    // Maker puts the hooks' results here while it renders, so that the tests can call them from
    // outside a component. Both are undefined until then, hence the optional calls.
    let actions: ReturnType<typeof useContentActions> | undefined;
    let older: ReturnType<typeof useCreateContentDeprecated> | undefined;
    function Maker() {
      actions = useContentActions();
      older = useCreateContentDeprecated();
      return null;
    }
    await renderMini(<Maker />, { network: { MinisContentCreate: answer } });
    return {
      // The mutation changes state in Maker, so it runs within `act`, which also passes on the
      // result or the failure.
      newer: async () => await act(async () => actions?.createContent(wish)),
      older: async () => await act(async () => older?.createContent(wish)),
    };
  }

  test("gives its link", async () => {
    const { newer, older } = await make({ contentCreate: { content: record, userErrors: [] } });
    await expect(newer()).resolves.toMatchObject({ shareableUrl: record.shareableUrl });
    // The older hook wraps the server's record in `data` beside `errors`, where the newer one
    // returns the mapped content itself.
    await expect(older()).resolves.toMatchObject({ data: { publicId: "1" }, errors: null });
  });

  test("can be refused", async () => {
    const refusal = { code: "DUPLICATE_EXTERNAL_ID", message: "There is one already" };
    const { newer, older } = await make({ contentCreate: { content: null, userErrors: [refusal] } });
    // The newer hook throws the first user error inside its own `try`, so it leaves through
    // `formatError` with the names of hook and callback in front.
    await expect(newer()).rejects.toThrow(
      "useContentActions createContent(): DUPLICATE_EXTERNAL_ID: There is one already",
    );
    // A refusal is an ordinary answer for the older hook: the promise resolves, and the caller has
    // to look at `errors`.
    await expect(older()).resolves.toMatchObject({ data: null, errors: [refusal] });
  });

  test("can fail", async () => {
    const { newer, older } = await make(new Error("Out of order"));
    await expect(newer()).rejects.toThrow("useContentActions createContent(): Out of order");
    // Unlike a refusal, a failed request rejects in the older hook too, but without the hook's
    // name in front.
    await expect(older()).rejects.toThrow("Out of order");
  });
});

test("a grid has rows of two without gaps", async () => {
  const [a, b, c] = [{ id: "a" }, { id: "b" }, { id: "c" }];
  await renderMini(
    <>
      <Grid
        data={new Set([a, null, b])}
        renderItem={({ item, index }) => <Text>{`${item.id}${index}`}</Text>}
      />
      <ProductCardGrid
        products={[a, b, c]}
        renderItem={({ product, index }) => <Text>{`product ${product.id}${index}`}</Text>}
      />
    </>,
  );
  // The null in the set takes up no index, so b gets 1. Product c is the left item of row 1, which
  // gives 2 * 1 = 2.
  const texts = ["a0", "b1", "product a0", "product b1", "product c2"];
  expect(screen.getAllByText(/./).map(({ props }) => props.children)).toEqual(texts);
});
