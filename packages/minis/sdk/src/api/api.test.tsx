import { gql, type TypedDocumentNode } from "@apollo/client";
import type { TokenActions } from "@app/minis-platform";
import { act, screen } from "@testing-library/react-native";
import { Text } from "react-native";
import { sleep } from "@/core/lib/sleep";
import { InvalidRefreshTokenError } from "@/network/tokens/errors";
import { renderMini } from "@/testing/renderMini";
import { formatError, MiniEntityNotFoundError, MiniNetworkError } from "./errors";
import { useMinisApolloContext } from "./MinisApolloClientProvider";
import { useApolloPaginatedDataFetching } from "./useApolloPaginatedDataFetching";

const hook = "useOrders";

test.each([
  ["Unknown Error", {}, { message: "" }],
  ["useOrders: TAKEN: Choose another", { hook }, { code: "TAKEN", message: "Choose another" }],
  ["useOrders refetch(): TAKEN", { hook, callback: "refetch" }, { code: "TAKEN" }],
  ["<Card />: No", { component: "Card", hook }, new Error("No")],
])("an error reads: %s", (text, place, error) => {
  expect(formatError(place, error)?.message).toBe(text);
});

type Products = {
  reze: { productsByIds: { media: { nodes: { id: string }[]; pageInfo: object } }[] } | null;
};
const document: TypedDocumentNode<Products, { after?: string; reze: string }> = gql`
  query Media($after: String, $reze: ID!) {
    reze(id: $reze) { id productsByIds { id media(first: 2, after: $after) { nodes { id } pageInfo { hasNextPage endCursor } } } }
  }
`;

/** Two pages with two pictures each. */
function answer({ after, reze }: { after?: string; reze?: string }) {
  if (reze === "none") return { reze: null };
  const ids = after ? ["3", "4"] : ["1", "2"];
  const media = {
    nodes: ids.map((id) => ({ __typename: "MediaImage", id })),
    pageInfo: { hasNextPage: !after, endCursor: ids[1] },
  };
  return {
    reze: {
      __typename: "Reze",
      id: reze,
      productsByIds: [{ __typename: "MarketplaceProduct", id: "p", media }],
    },
  };
}

let list: ReturnType<typeof useApolloPaginatedDataFetching<Products, { after?: string; reze: string }>>;
let context: ReturnType<typeof useMinisApolloContext>;

function Media({ reze = "r" }: { reze?: string }) {
  context = useMinisApolloContext();
  list = useApolloPaginatedDataFetching(
    document,
    { variables: { reze } },
    {
      hook: "useProductMedia",
      paginationPath: "reze.productsByIds.0.media",
      validator: (data) => {
        if (!data.reze)
          throw new MiniEntityNotFoundError({ hook: "useProductMedia", message: "Reze not found" });
      },
    },
  );
  const nodes = list.data?.reze?.productsByIds[0]?.media.nodes.map(({ id }) => id);
  return <Text>{list.loading ? "loading" : (list.error?.message ?? nodes?.join(" "))}</Text>;
}

test("a list grows by each page once, however often its end asks", async () => {
  const { requests } = await renderMini(<Media />, { network: { Media: answer } });
  await screen.findByText("1 2");
  await act(async () => {
    await Promise.all([list.fetchMore(), list.fetchMore()]);
    await list.fetchMore();
  });
  await screen.findByText("1 2 3 4");
  expect(list.hasNextPage).toBe(false);
  expect(requests).toHaveLength(2);
});

test("a list that can't be had says why", async () => {
  const network: Record<string, unknown> = { Media: answer };
  await renderMini(<Media reze="none" />, { network });
  await screen.findByText("useProductMedia: Reze not found");
  delete network.Media;
  await act(() => expect(list.refetch()).rejects.toThrow(MiniNetworkError));
});

test("a list that never comes is given up", async () => {
  jest.useFakeTimers();
  await renderMini(<Media />, { network: { Media: new Promise(() => undefined) } });
  await act(() => jest.advanceTimersByTimeAsync(10_000));
  jest.useRealTimers();
  await screen.findByText(/^useProductMedia: .*timed out/);
});

const refused = () => Response.json({ errors: [{ message: "Expired" }] }, { status: 401 });
const onSignOut = jest.fn();
beforeEach(() => onSignOut.mockClear());

/** Opens a mini with tokens that the server takes no more, and sends a request beside the list's. */
async function openWithOldTokens(renew: (tokens: unknown) => Promise<{ ok: boolean }>) {
  let isRenewed = false;
  const network = {
    Media: (sent: object) => (isRenewed ? answer(sent) : refused()),
    // A partner behind the server, which knows nobody.
    "/proxy": refused,
  };
  const session = {
    initialApiKeys: { accessToken: "old", refreshToken: "refresh" },
    onRefreshAccessToken: (async (tokens) => {
      // Until the other request is refused as well.
      await sleep(20);
      const result = await renew(tokens);
      isRenewed = result.ok;
      return result;
    }) as TokenActions["refreshAccessToken"],
    onSignOut,
  };
  const { requests } = await renderMini(<Media />, { network, session });
  const beside = await context?.fetchAsUser("http://localhost/proxy", { method: "POST", body: "{}" });
  expect(beside?.status).toBe(401);
  return requests;
}

test("tokens that ran out are renewed once for all", async () => {
  const renew = jest.fn(async (_tokens: unknown) => ({
    ok: true,
    data: { accessToken: "new", refreshToken: "next" },
  }));
  const requests = await openWithOldTokens(renew);
  await screen.findByText("1 2");
  const sent = requests.map(({ name, headers }) => `${name} ${headers.get("authorization")}`);
  expect(sent.sort()).toEqual([
    "/proxy Bearer new",
    "/proxy Bearer old",
    "Media Bearer new",
    "Media Bearer old",
  ]);
  expect(renew.mock.calls).toEqual([[{ refreshToken: "refresh" }]]);
  expect(onSignOut).not.toHaveBeenCalled();
});

test.each([
  ["ends when its refresh token is refused", new InvalidRefreshTokenError("Revoked"), 1],
  ["goes on after a lost connection", new TypeError("Network request failed"), 0],
])("a session %s", async (_case, error, signOuts) => {
  await openWithOldTokens(async () => ({ ok: false, error }));
  await screen.findByText(/^useProductMedia: .*401/);
  expect(onSignOut).toHaveBeenCalledTimes(signOuts);
});
