import { act, fireEvent, screen, waitFor } from "@testing-library/react-native";
import { renderNavigation } from "@/testing/renderNavigation";

test("suggestions are those for the latest text, whichever answer comes last, and none for an emptied one", async () => {
  // The library warns of the function that takes what the search has found.
  jest.spyOn(console, "warn").mockImplementation();
  const answers = new Map<string, () => void>();
  const { navigation } = await renderNavigation(undefined, {
    network: {
      AddressPredictions: ({ searchText }: { searchText: string }) =>
        new Promise((resolve) => {
          const addressPredictions = [{ addressId: searchText, description: `${searchText} Lane` }];
          answers.set(searchText, () => resolve({ addressPredictions }));
        }),
    },
  });
  await act(async () =>
    navigation.push("AutoCompleteAddress", {
      initialText: "",
      isWholeFormHidden: true,
      onSelectAddress: jest.fn(),
    }),
  );
  const type = async (text: string) => {
    await fireEvent.changeText(await screen.findByLabelText("Search for your address"), text);
    if (text) await waitFor(() => expect(answers.has(text)).toBe(true));
  };
  const answer = (text: string) => act(async () => answers.get(text)?.());

  await type("Al");
  await type("Alder");
  await answer("Alder");
  await screen.findByText("Alder Lane");
  await answer("Al");
  expect(screen.queryByText("Al Lane")).toBeNull();
  // They stay while others are looked for.
  await type("Alders");
  expect(screen.getByText("Alder Lane")).toBeOnTheScreen();

  await type("");
  expect(screen.queryByText("Alder Lane")).toBeNull();
  await answer("Alders");
  expect(screen.queryByText("Alders Lane")).toBeNull();
  await type("Birch");
  expect(screen.queryByText(/Lane/)).toBeNull();
  await answer("Birch");
  await screen.findByText("Birch Lane");
});
