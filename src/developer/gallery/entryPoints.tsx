/*
 * Shows sample offer cards with different times left, then one entry point of each kind that the
 * query returns, repeated for three page locations. The query's nodes are reduced to one per type
 * name before drawing, and the provider passes the location and entry point to the content below
 * it. A separate button opens the info sheet of one mini, using the context set around it.
 */
import { useRef } from "react";
import { type HostInstance, View } from "react-native";
import type { EntryPoint } from "@/features/mini-entry-points/context";
import { EntryPointContent } from "@/features/mini-entry-points/EntryPointContent";
import { EntryPointProvider } from "@/features/mini-entry-points/EntryPointProvider";
import { ProductOfferCardView } from "@/features/mini-entry-points/ProductOfferCardView";
import { useMiniAppInfoSheet } from "@/features/minis/info-sheet/useMiniAppInfoSheet";
import { WebViewRefProvider } from "@/features/minis/info-sheet/WebViewRefProvider";
import { MiniAppContextProvider } from "@/features/minis/MiniAppContextProvider";
import { useTovoNavigation } from "@/navigation/useTovoNavigation";
import { useQuery } from "@/network/hooks/useQuery";
import { Box } from "@/shared/components/box/Box";
import { Button } from "@/shared/components/buttons/Button";
import { Text } from "@/shared/components/text/Text";
import { useMiniAppContext } from "@/shop/minis/useMiniAppContext";
import { GalleryEntryPointsDocument } from "./entryPoints.generated";

const locations = ["STORE_PAGE", "ORDER_MANAGEMENT_PAGE", "HOME_FEED"] as const;
/**
 * Times left of 8 days, 1 day and 100 seconds, 1 hour 2 minutes 5 seconds, and 10 seconds, turned
 * into milliseconds and added to the present. They are fixed when the module loads, so rendering
 * again does not start the countdowns anew, and the strings stay stable as React keys.
 */
const ends = [8 * 86_400, 86_500, 3_725, 10].map((seconds) =>
  new Date(Date.now() + seconds * 1_000).toISOString(),
);
/**
 * The amount is a string, as in "12.00". The const assertion keeps the type name and currency code
 * as literal types.
 */
const usd = (amount: string) => ({ __typename: "MoneyV2", amount, currencyCode: "USD" }) as const;

/** The ways into minis, one of each kind and as each page shows it, and what can be learnt of a mini. */
export default function EntryPointsGallery() {
  const { data } = useQuery(GalleryEntryPointsDocument, { fetchPolicy: "cache-and-network" });
  const navigation = useTovoNavigation();
  // A map remembers the order of insertion, so the kinds appear in the order in which the query
  // first lists them.
  const kinds = new Map<string, EntryPoint>();
  // Until data arrives, the fallback to an empty list leaves the map empty, and the locations show
  // just their captions.
  for (const each of data?.minisEntryPoints?.nodes ?? []) {
    // The first node of a kind wins: types A, B, A give the first A and then B.
    if (!kinds.has(each.__typename)) kinds.set(each.__typename, each);
  }
  // The index varies the offer cards: the first, at 0, has no title, and those at 1 and 3 have an
  // original price next to the current one.
  return (
    <Box gap="space-24" padding="screen-margin">
      <MiniAppContextProvider id="style-quiz">
        <WebViewRefProvider>
          <InfoButton />
        </WebViewRefProvider>
      </MiniAppContextProvider>
      <Button text="All minis" onPress={() => navigation.navigate("Minis.List")} />
      {ends.map((expiresAt, index) => (
        <ProductOfferCardView
          key={expiresAt}
          title={index ? "Add it to your order" : null}
          image={null}
          product={null}
          price={usd("12.00")}
          originalPrice={index % 2 ? usd("15.00") : null}
          expiresAt={expiresAt}
          onPress={() => undefined}
        />
      ))}
      {locations.map((location) => (
        <Box key={location} gap="space-24">
          <Text variant="caption">{location}</Text>
          {[...kinds.values()].map((entryPoint) => (
            <EntryPointProvider key={entryPoint.__typename} {...{ location, entryPoint }}>
              <EntryPointContent />
            </EntryPointProvider>
          ))}
        </Box>
      ))}
    </Box>
  );
}

/**
 * Has to be rendered inside MiniAppContextProvider, because the sheet's data is read from that
 * context.
 */
function InfoButton() {
  const { miniInfoSheetData } = useMiniAppContext(true);
  const openInfoSheet = useMiniAppInfoSheet();
  // Points at the view around the button. The ref object itself is passed on, so its current view
  // is looked up after mounting and not during render.
  const miniAppRef = useRef<HostInstance>(null);
  // The button stays disabled until the sheet's data is there. The check in onPress also narrows
  // the type, so openInfoSheet receives a value that is present.
  return (
    <View ref={miniAppRef}>
      <Button
        text="About a mini"
        disabled={!miniInfoSheetData}
        onPress={() => miniInfoSheetData && openInfoSheet({ miniInfoSheetData, miniAppRef })}
      />
    </View>
  );
}
