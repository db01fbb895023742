import { act, fireEvent, screen, waitFor } from "@testing-library/react-native";
import { observeEventBus } from "@/core/eventBus";
import { recentReports } from "@/platform/crashReporter/index.web";
import { renderApp } from "@/testing/renderApp";
import { useSignedInUser } from "@/testing/useSignedInUser";
import { AddressListView } from "./AddressListView";
import {
  formatAddress,
  formatSelectedAddressLabel,
  formatSimpleAddress,
  formatSimpleAddressWithoutCountry,
  mapAddressToAddressInput,
} from "./formatAddress";
import { type PayAddresses, useUserPayAddresses } from "./payAddresses";

const ottawa = {
  address1: "1 Main St",
  city: "Ottawa",
  zoneCode: "ON",
  postalCode: "K1A 0A1",
  country: "CA",
};

test("an address is written without the parts that it lacks", () => {
  expect(formatAddress({ ...ottawa, address2: "Unit 4" })).toEqual({
    addressLine1: "1 Main St Unit 4",
    addressLine2: "Ottawa, ON, K1A 0A1, CA",
  });
  expect(formatSimpleAddress(ottawa).addressLine2).toBe("Ottawa, ON, CA");
  expect(formatSimpleAddressWithoutCountry({ city: "Ottawa", zoneCode: "" })).toEqual({
    addressLine1: "",
    addressLine2: "Ottawa",
  });
  expect(formatSelectedAddressLabel(ottawa)).toBe("Ottawa, K1A 0A1");
  expect(mapAddressToAddressInput({ ...ottawa, country: "" })).toBeUndefined();
});

let wallet: PayAddresses;
function Shopper({ account }: { account?: "BasicAccount" }) {
  useSignedInUser(account);
  wallet = useUserPayAddresses();
  return null;
}

const node = (id: string, userPreferred = false) => ({
  __typename: "PayAddress",
  id,
  userPreferred,
  address: { __typename: "MailingAddress", ...ottawa },
});
const network = {
  PayUserStatus: { payUserStatus: { __typename: "PayUserStatus", status: "confirmed" } },
  PayAddresses: {
    payAddresses: { __typename: "PayAddressConnection", nodes: [node("a", true), node("b"), node("c")] },
  },
};
const ids = () => wallet.payAddresses?.map(({ id }) => id);
const refused = { userErrors: [{ __typename: "UserError", code: "ADDRESS_NOT_FOUND", message: "Gone" }] };

const heard = jest.fn();
observeEventBus(["pay_preferred_address_updated"], () => heard());
beforeEach(() => heard.mockClear());

test("a guest has no addresses to ask for", async () => {
  const { requests } = await renderApp(<Shopper />, { network });
  await act(() => wallet.fetchPayAddresses());
  expect(wallet).toMatchObject({ payAddresses: null, userHasPayAccount: false });
  expect(requests.map(({ name }) => name)).not.toContain("PayAddresses");
});

test.each([
  ["once the server has taken it", {}, "b", 1],
  ["not when the server refuses", refused, "a", 0],
])("parcels go to another address %s", async (_case, answer, preferred, events) => {
  const payAddressPreferredUpdate = {
    __typename: "PayAddressPreferredUpdatePayload",
    userErrors: [],
    ...answer,
  };
  await renderApp(<Shopper account="BasicAccount" />, {
    network: { ...network, PayAddressPreferredUpdate: { payAddressPreferredUpdate } },
  });
  await waitFor(() => expect(ids()).toEqual(["a", "b", "c"]));
  expect(wallet.userHasPayAccount).toBe(true);
  await act(() => wallet.updatePreferredAddress("b").catch(() => undefined));
  await waitFor(() => expect(wallet.preferredAddress?.id).toBe(preferred));
  expect(heard).toHaveBeenCalledTimes(events);
});

test("of two quick choices the last one counts: it waits until the first is answered", async () => {
  const seen: string[] = [];
  await renderApp(<Shopper account="BasicAccount" />, {
    network: {
      ...network,
      PayAddressPreferredUpdate: async ({ id }: { id: string }) => {
        seen.push(`${id} is asked for`);
        await new Promise((resolve) => setTimeout(resolve, 50));
        seen.push(`${id} is answered`);
        return { payAddressPreferredUpdate: { userErrors: [] } };
      },
    },
  });
  await waitFor(() => expect(ids()).toEqual(["a", "b", "c"]));
  await act(() => Promise.all([wallet.updatePreferredAddress("b"), wallet.updatePreferredAddress("c")]));
  expect(seen).toEqual(["b is asked for", "b is answered", "c is asked for", "c is answered"]);
  await waitFor(() => expect(wallet.preferredAddress?.id).toBe("c"));
});

test("without the address that parcels went to, they go to the one that the wallet chooses next", async () => {
  let nodes = network.PayAddresses.payAddresses.nodes;
  await renderApp(<Shopper account="BasicAccount" />, {
    network: {
      ...network,
      PayAddresses: () => ({ payAddresses: { __typename: "PayAddressConnection", nodes } }),
      PayAddressDelete() {
        nodes = [node("b"), node("c", true)];
        return { payAddressDelete: { __typename: "PayAddressDeletePayload", userErrors: [] } };
      },
    },
  });
  await waitFor(() => expect(wallet.preferredAddress?.id).toBe("a"));
  await act(() => wallet.deletePayAddress("a"));
  expect(wallet.preferredAddress?.id).toBe("c");
  expect(heard).toHaveBeenCalledTimes(1);
});

test("an address that can't be deleted comes back to its place", async () => {
  let answer = () => {};
  const refuse = () =>
    new Promise((resolve) => {
      answer = () => resolve({ payAddressDelete: { __typename: "PayAddressDeletePayload", ...refused } });
    });
  await renderApp(<Shopper account="BasicAccount" />, { network: { ...network, PayAddressDelete: refuse } });
  await waitFor(() => expect(ids()).toEqual(["a", "b", "c"]));
  recentReports.length = 0;
  let deleted: Promise<unknown> = Promise.resolve();
  await act(async () => {
    deleted = wallet.deletePayAddress("b").catch((error) => error);
  });
  expect(ids()).toEqual(["a", "c"]);
  await act(async () => {
    answer();
    await deleted;
  });
  await waitFor(() => expect(ids()).toEqual(["a", "b", "c"]));
  expect(await deleted).toBeInstanceOf(Error);
  expect(recentReports).toHaveLength(1);
});

test("a change whose answer is lost counts as what the wallet says of it", async () => {
  let nodes = network.PayAddresses.payAddresses.nodes;
  const makeAndLose = (change: () => void) => () => {
    change();
    throw new TypeError("offline");
  };
  await renderApp(<Shopper account="BasicAccount" />, {
    network: {
      ...network,
      PayAddresses: () => ({ payAddresses: { __typename: "PayAddressConnection", nodes } }),
      PayAddressPreferredUpdate: makeAndLose(() => {
        nodes = [node("a"), node("b", true), node("c")];
      }),
      PayAddressDelete: makeAndLose(() => {
        nodes = nodes.filter(({ id }) => id !== "c");
      }),
    },
  });
  await waitFor(() => expect(ids()).toEqual(["a", "b", "c"]));
  await act(() => wallet.updatePreferredAddress("b"));
  expect(heard).toHaveBeenCalledTimes(1);
  await act(() => wallet.deletePayAddress("c"));
  await waitFor(() => expect(ids()).toEqual(["a", "b"]));
  expect(wallet.preferredAddress?.id).toBe("b");
});

const Choice = () => <AddressListView addresses={useUserPayAddresses().payAddresses} />;

test("a wallet that doesn't answer is asked again, and not taken for an empty one", async () => {
  let isDown = true;
  const answer = () => (isDown ? new Error("Down") : network.PayAddresses);
  await renderApp(
    <>
      <Shopper account="BasicAccount" />
      <Choice />
    </>,
    { network: { ...network, PayAddresses: answer } },
  );
  const retry = await screen.findByText("Try again");
  expect(screen.queryByText("No addresses yet")).toBeNull();
  isDown = false;
  await fireEvent.press(retry);
  expect(await screen.findAllByText(/Ottawa/)).toHaveLength(3);
});
