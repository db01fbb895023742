import { ProductListPrivacyStatusEnum } from "@app/schema";
import { act, waitFor } from "@testing-library/react-native";
import { sharedSlot } from "@/core/state/sharedState";
import { renderApp } from "@/testing/renderApp";
import { useSignedInUser } from "@/testing/useSignedInUser";
import { type ListActions, useListActions } from "./manage/useListActions";
import { isProductListAddItem, type ProductLists, useProductLists } from "./productLists";
import { useCreateListMutation } from "./useCreateListMutation";

const { PRIVATE, PUBLIC } = ProductListPrivacyStatusEnum;

let lists: ProductLists;
let create: ReturnType<typeof useCreateListMutation>["onCreate"];
let summer: ListActions;

function User({ account }: { account?: "BasicAccount" }) {
  useSignedInUser(account);
  lists = useProductLists();
  create = useCreateListMutation().onCreate;
  summer = useListActions({ id: "l", publicId: "p", name: "Summer", privacyStatus: PUBLIC });
  return null;
}

const list = (name: string) => ({
  __typename: "ProductList",
  id: name,
  publicId: `public-${name}`,
  name,
  default: false,
  privacyStatus: "PRIVATE",
  ownedByMe: true,
  editableByMe: true,
  coverImageUrl: null,
  members: null,
  listItems: null,
});
const page = (names: string[], endCursor: string | null) => ({
  productLists: {
    __typename: "ProductListConnection",
    nodes: names.map(list),
    pageInfo: { __typename: "PageInfo", hasNextPage: !!endCursor, endCursor },
  },
});
const names = () => lists.productLists.value.map(({ name }) => name);

test("the lists of an account come page by page", async () => {
  const answer = ({ after }: Record<string, unknown>) =>
    after ? page(["Winter"], null) : page(["Summer", "Home"], "2");
  const { requests } = await renderApp(<User account="BasicAccount" />, {
    network: { ProductListsQuery: answer },
  });
  await waitFor(() => expect(names()).toEqual(["Summer", "Home"]));
  await act(async () => {
    await Promise.all([lists.actions.fetchMoreProductLists(), lists.actions.fetchMoreProductLists()]);
    await lists.actions.fetchMoreProductLists();
  });
  await waitFor(() => expect(names()).toEqual(["Summer", "Home", "Winter"]));
  expect(requests.filter(({ name }) => name === "ProductListsQuery")).toHaveLength(2);
});

test("further lists come though their end was reached while the first ones were asked for anew", async () => {
  const answer = ({ after }: Record<string, unknown>) =>
    after ? page(["Winter"], null) : page(["Summer"], "2");
  await renderApp(<User account="BasicAccount" />, { network: { ProductListsQuery: answer } });
  await waitFor(() => expect(names()).toEqual(["Summer"]));
  await act(() => Promise.all([lists.actions.refetchProductLists(), lists.actions.fetchMoreProductLists()]));
  await waitFor(() => expect(names()).toEqual(["Summer", "Winter"]));
});

test("a guest has no lists to ask for", async () => {
  const { requests } = await renderApp(<User />);
  await act(() => lists.actions.refetchProductLists());
  expect(requests.map(({ name }) => name)).not.toContain("ProductListsQuery");
});

const made = { __typename: "ProductList", id: "l", name: "Summer", publicId: "p", privacyStatus: "PUBLIC" };
const userError = { __typename: "UserError", field: null, message: "No" };
test.each([
  ["with its first product", { variantId: "v5", brokerId: "7" }, { variantId: "v5", rezeId: "7" }, [], true],
  ["empty without the product's store", { variantId: "v5" }, undefined, [], true],
  ["not at all when the server refuses", {}, undefined, [userError, userError], false],
])("a list is made %s", async (_case, product, item, userErrors, isMade) => {
  sharedSlot("toastDescription", null).value = null;
  const payload = { __typename: "ProductListAddPayload", userErrors, productList: isMade ? made : null };
  const network = { ProductListAddMutation: { productListAdd: payload } };
  const { requests } = await renderApp(<User />, { network });
  const privacyStatus = PUBLIC;
  const answer = await act(() => create({ listName: "Summer", privacyStatus, ...product }));
  expect(answer).toEqual(isMade ? { name: "Summer", listId: "l", publicId: "p" } : undefined);
  expect(requests.find(({ name }) => name === "ProductListAddMutation")?.sent).toEqual({
    name: "Summer",
    privacyStatus,
    item,
  });
  expect(sharedSlot("toastDescription", null).value?.type).toBe(isMade ? undefined : "error");
});

test("who saves a second product while the first one's sheet is open hears what became of it", async () => {
  const productLists = [{ __typename: "ProductList", id: "Favorites", name: null }];
  const variant = { __typename: "StorefrontProductVariant", inDefaultProductList: true, product: null };
  await renderApp(<User />, {
    network: {
      StorefrontProductVariantQuery: ({ variantId }: Record<string, unknown>) => ({
        storefrontProductVariant: { ...variant, id: variantId, productLists },
      }),
    },
  });
  const ask = (variantId: string) =>
    new Promise((onDismiss) => {
      const product = { brokerId: "7", productId: "5", productTitle: "Boots" };
      lists.actions.showAddToProductListSheet({ ...product, variantId, onDismiss });
    });
  await act(async () => {
    void ask("first");
    expect(await ask("second")).toBe(true);
  });
});

test("a list whose answer was lost isn't made twice, however the user tries", async () => {
  const all = ["Winter"];
  let unreachable = 0;
  const lose = () => {
    throw new TypeError("Network request failed");
  };
  const { requests } = await renderApp(<User account="BasicAccount" />, {
    network: {
      ProductListsQuery: () => (unreachable-- > 0 ? lose() : page(all, null)),
      ProductListAddMutation: () => {
        all.unshift("Summer");
        unreachable = 3;
        return lose();
      },
    },
  });
  await waitFor(() => expect(names()).toEqual(["Winter"]));
  const tries = () => act(() => create({ listName: "Summer" }));
  expect(await tries()).toBeUndefined();
  // Still nobody knows.
  expect(await tries()).toBeUndefined();
  expect(await tries()).toMatchObject({ listId: "Summer" });
  expect(requests.filter(({ name }) => name === "ProductListAddMutation")).toHaveLength(1);
  await waitFor(() => expect(names()).toEqual(["Summer", "Winter"]));
});

test.each<[string, string, () => Promise<boolean>]>([
  [
    "private",
    "ProductListSettingsUpdateMutation",
    () => summer.update({ name: "Summer", privacyStatus: PRIVATE }),
  ],
  ["go away", "ProductListRemoveMutation", () => summer.remove()],
  ["one that the user has left", "ProductListLeave", () => summer.leave()],
  ["free of a member", "ProductListCollaboratorRemove", () => summer.removeCollaborator("u", "Ada", false)],
  ["free of all members", "ProductListRemoveAllCollaborators", () => summer.removeAllCollaborators()],
])("a list isn't made %s when the server refuses", async (_case, operation, change) => {
  const field = operation.replace(/^P/, "p").replace(/Mutation$/, "");
  const network = { [operation]: { [field]: { __typename: "Payload", userErrors: [userError] } } };
  await renderApp(<User />, { network });
  expect(await act(change)).toBe(false);
  expect(sharedSlot("toastDescription", null).value?.type).toBe("error");
});

test.each([
  ["gone", null, true],
  ["still there", { ...list("l"), recommendedItems: null }, false],
])(
  "when the answer to its deletion is lost, a list that is %s tells",
  async (_case, productList, isDeleted) => {
    await renderApp(<User />, {
      network: {
        ProductListRemoveMutation() {
          throw new TypeError("Network request failed");
        },
        ProductListQuery: { productList },
      },
    });
    expect(await act(() => summer.remove())).toBe(isDeleted);
  },
);

test.each([
  [{ __typename: "ProductListAddItemPayload" }, true],
  [{ __typename: "ProductListRemoveItemPayload" }, false],
  [Symbol("failed"), false],
  [null, false],
])("%p as a saved product: %p", (answer, isSaved) => expect(isProductListAddItem(answer)).toBe(isSaved));

test("lists that were asked for page by page stay as long after a new one", async () => {
  const all = [
    "Summer",
    "Home",
    "Gifts",
    "Winter",
    "Books",
    "Bags",
    "Tea",
    "Garden",
    "Art",
    "Toys",
    "Travel",
  ];
  const answer = ({ first, after }: Record<string, unknown>) =>
    after ? page(all.slice(10), null) : page(all.slice(0, Number(first)), Number(first) > 10 ? null : "10");
  const made = { ...list("New"), __typename: "ProductList" };
  await renderApp(<User account="BasicAccount" />, {
    network: {
      ProductListsQuery: answer,
      ProductListAddMutation: () => {
        all.unshift("New");
        return { productListAdd: { __typename: "ProductListAddPayload", productList: made, userErrors: [] } };
      },
    },
  });
  await waitFor(() => expect(names()).toHaveLength(10));
  await act(() => lists.actions.fetchMoreProductLists());
  await waitFor(() => expect(names()).toHaveLength(11));
  await act(() => create({ listName: "New" }));
  await waitFor(() => expect(names()[0]).toBe("New"));
  expect(names()).toHaveLength(11);
});
