import { act, fireEvent, screen, waitFor } from "@testing-library/react-native";
import { focusedRoutes } from "@/core/currentPage/currentStack";
import type { Answers } from "@/testing/fakeNetwork";
import { renderNavigation } from "@/testing/renderNavigation";

const found = { address1: "12 Alder Lane", city: "Portland", provinceCode: "OR", zip: "97205" };
const countryFields = (code: string, edit: string, zones: object[]) => ({
  __typename: "Country",
  code,
  zones,
  formatting: { edit },
});
const oregon = { __typename: "Zone", code: "OR", name: "Oregon" };
const names = ["US", "GB"].map((code) => ({ __typename: "Country", code, name: code, phoneNumberPrefix: 1 }));

async function begin(network: Answers, progress: object = { status: "will create pay account" }) {
  // The library warns of the function that takes what the search has found.
  jest.spyOn(console, "warn").mockImplementation();
  const { navigation } = await renderNavigation(undefined, {
    network: {
      CountryNames: { countries: names },
      CountryAddressFields: { country: countryFields("US", "{zip}{city}{province}", [oregon]) },
      SuggestedShippingAddress: { suggestedShippingAddress: null },
      StoreDomain: { reze: { __typename: "Reze", id: "7", name: "Boots", mycorvaneDomain: "boots.test" } },
      "/meta.json": { ships_to_countries: ["US"] },
      CallerIdentificationSignature: { callerIdentificationSignature: null },
      AddressPredictions: {
        addressPredictions: [{ addressId: "a", description: "12 Alder Lane, Portland" }],
      },
      PredictedAddress: { predictedAddress: found },
      ...network,
    },
  });
  const params = { brokerId: "7", referrer: "cart", progress };
  await act(async () =>
    navigation.push("Checkout", {
      screen: "CheckoutOnboarding",
      params: { screen: "CheckoutAddress", params },
    }),
  );
  return { route: () => focusedRoutes(navigation.getState()).at(-1) };
}

async function search(text: string) {
  await fireEvent.press(await screen.findByLabelText(/^Street address/));
  await fireEvent.changeText(await screen.findByLabelText("Search for your address"), text);
}
const fill = async (fields: { [label: string]: string }) => {
  for (const [label, text] of Object.entries(fields)) {
    await fireEvent.changeText(await screen.findByLabelText(label), text);
  }
};
const proceed = () => fireEvent.press(screen.getByText("Continue"));

test("an address that is found, refused and corrected goes on to the card, and not yet into the wallet", async () => {
  const judge = jest
    .fn()
    .mockReturnValueOnce({
      payAddressValidate: { userErrors: [{ field: ["address", "postalCode"], message: "Not in Oregon" }] },
    })
    .mockReturnValue({ payAddressValidate: { userErrors: [] } });
  const add = jest.fn();
  const { route } = await begin({ ValidateAddress: judge, AddAddress: add });
  await search("12 A");
  await fireEvent.press(await screen.findByText("12 Alder Lane, Portland"));
  expect(await screen.findByText("Portland, OR, 97205, US")).toBeOnTheScreen();
  expect(screen.queryByLabelText("City")).toBeNull();

  await proceed();
  expect(screen.getAllByText("Please fill this in.")).toHaveLength(2);
  await fill({ "First name": "Ada", "Last name": "Moreau" });
  await proceed();
  expect(await screen.findByText("Not in Oregon")).toBeOnTheScreen();
  await fill({ "Postal code": "97204" });
  await proceed();
  await waitFor(() => expect(route()?.name).toBe("AddPaymentCard"));
  expect(route()?.params).toMatchObject({
    shippingAddress: { firstName: "Ada", address1: "12 Alder Lane", postalCode: "97204", zoneCode: "OR" },
  });
  expect(add).not.toHaveBeenCalled();
});

test("the address of the last order leaves nothing of the one that was found before", async () => {
  const known = { ...found, address1: "1 Elm Street", address2: null, zoneCode: "OR", postalCode: "97301" };
  const suggestedShippingAddress = { ...known, country: "US", firstName: "Ada", lastName: "Moreau" };
  await begin({
    SuggestedShippingAddress: { suggestedShippingAddress },
    PredictedAddress: { predictedAddress: { ...found, address2: "Apt 5" } },
  });
  await search("12 A");
  await fireEvent.press(await screen.findByText("12 Alder Lane, Portland"));
  expect(await screen.findByDisplayValue("Apt 5")).toBeOnTheScreen();
  await fireEvent.press(screen.getByLabelText("Back"));
  await fireEvent.press(await screen.findByText("1 Elm Street"));
  expect(await screen.findByDisplayValue("Ada")).toBeOnTheScreen();
  expect(screen.queryByDisplayValue("Apt 5")).toBeNull();
});

test("another country shows its fields before the address can be sent, and asks for its own state", async () => {
  let answer = () => undefined as unknown;
  const ontario = { __typename: "Zone", code: "ON", name: "Ontario" };
  const canada = { country: countryFields("CA", "{zip}{city}{province}", [ontario]) };
  await begin({
    "/meta.json": {},
    CountryNames: { countries: [...names, { ...names[0], code: "CA", name: "CA" }] },
    CountryAddressFields: ({ countryCode }: { countryCode: string }) =>
      countryCode === "CA"
        ? new Promise((resolve) => {
            answer = () => resolve(canada);
          })
        : { country: countryFields("US", "{zip}{city}{province}", [oregon]) },
  });
  await search("12 A");
  await fireEvent.press(await screen.findByText("12 Alder Lane, Portland"));
  await fill({ "First name": "Ada", "Last name": "Moreau" });
  await fireEvent.press(screen.getByText("Edit"));
  await fireEvent.press(screen.getByLabelText(/^Country,/));
  await fireEvent.press(await screen.findByLabelText(/CA$/));
  expect(screen.getByRole("button", { name: "Continue" })).toBeBusy();
  await act(async () => answer());
  expect(screen.getByRole("button", { name: "Continue" })).not.toBeBusy();
  await proceed();
  screen.getByText("Please fill this in.");
});

test("who has a wallet gets the address into it once, with their phone number", async () => {
  const payAddress = { __typename: "PayAddress", id: "a" };
  const add = jest.fn((_sent: object) => ({ payAddressAdd: { payAddress, userErrors: [] } }));
  const { route } = await begin(
    { AddAddress: add, PayAddresses: { payAddresses: { nodes: [] } } },
    { status: "pay account created", phoneNumber: "+1 503 555 0142" },
  );
  await search("1 New Road");
  await fireEvent.press(screen.getByText("Enter the address by hand"));
  await fill({ "First name": "Ada", "Last name": "Moreau", City: "Salem", "Postal code": "97301" });
  await proceed();
  expect(screen.getAllByText("Please fill this in.")).toHaveLength(1);
  await fireEvent.press(screen.getByLabelText(/^State or province/));
  await fireEvent.press(await screen.findByLabelText("Oregon"));
  const { onClick } = screen.getByRole("button", { name: "Continue" }).props;
  await act(async () => [onClick({}), onClick({})]);
  await waitFor(() => expect(route()?.name).toBe("AddPaymentCard"));
  expect(add).toHaveBeenCalledTimes(1);
  expect(add).toHaveBeenCalledWith({
    address: expect.objectContaining({ address1: "1 New Road", city: "Salem", phone: "+1 503 555 0142" }),
  });
});

test("an answer that says nothing, or doesn't come, is no approval", async () => {
  const judge = jest
    .fn()
    .mockReturnValueOnce({ payAddressValidate: null })
    .mockRejectedValue(new TypeError());
  const { route } = await begin({ ValidateAddress: judge });
  await search("12 A");
  await fireEvent.press(await screen.findByText("12 Alder Lane, Portland"));
  await fill({ "First name": "Ada", "Last name": "Moreau" });
  for (const times of [1, 2]) {
    await proceed();
    await waitFor(() => expect(judge).toHaveBeenCalledTimes(times));
    await waitFor(() => expect(screen.getByRole("button", { name: "Continue" })).toBeEnabled());
  }
  expect(route()?.name).toBe("CheckoutAddress");
});

test("a prediction whose address can't be had leaves the search open", async () => {
  const answer = jest
    .fn()
    .mockReturnValueOnce({ predictedAddress: null })
    .mockReturnValue({ predictedAddress: found });
  await begin({ PredictedAddress: answer });
  await search("12 A");
  await fireEvent.press(await screen.findByText("12 Alder Lane, Portland"));
  await waitFor(() => expect(answer).toHaveBeenCalledTimes(1));
  await fireEvent.press(screen.getByText("12 Alder Lane, Portland"));
  expect(await screen.findByText("Portland, OR, 97205, US")).toBeOnTheScreen();
});

test("a store that doesn't ship to the country says so before the street is asked for", async () => {
  await begin({});
  await screen.findByLabelText(/^Country/);
  await proceed();
  expect(screen.getByText("Please fill this in.")).toBeOnTheScreen();
  await fireEvent.press(await screen.findByLabelText(/^Country/));
  await fireEvent.press(await screen.findByLabelText(/GB$/));
  expect(await screen.findByText("Boots doesn’t ship to this country.")).toBeOnTheScreen();
  expect(screen.getByLabelText("Street address")).toBeDisabled();
});
