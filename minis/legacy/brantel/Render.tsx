/*
 * Turns the store's settings into bundle cards on a product's page, and opens the mini with the
 * whole offer when a card's button is pressed. `readCards` does the reading, once for each new
 * `extensionData`. With no offers left, nothing is drawn.
 */
import { useExtensionTovoActions } from "@app/minis-legacy-sdk";
import { BundleCollection } from "@app/minis-legacy-sdk/blocks";
import { useMemo } from "react";
import { type ExtensionData, getMixNMatchOffers, readSettings } from "./offers";
import { getLocaleText } from "./texts";

/** On a product's page: the bundles that its store lets shoppers fill. */
export function Render({ extensionData }: { extensionData: ExtensionData }) {
  const { openMiniViewer } = useExtensionTovoActions();
  const { title, offers } = useMemo(() => readCards(extensionData), [extensionData]);
  if (offers.length === 0) return null;
  return (
    <BundleCollection
      title={title}
      bundles={offers.map((offer) => ({
        ...offer.data,
        onActionButtonPress: () => void openMiniViewer(offer),
      }))}
    />
  );
}

/**
 * Reading throws on settings that it can't handle. The empty list from the `catch` then makes
 * `Render` return null instead of breaking the page around it.
 */
function readCards(extensionData: ExtensionData) {
  try {
    const settings = readSettings(extensionData);
    const title = getLocaleText(settings.texts, ["mix_and_match", "minis_offers_title_text"]);
    return { title: title ?? "Bundle & Save", offers: getMixNMatchOffers(settings, extensionData) };
  } catch {
    // The page does without what the merchant's settings spoil.
    return { offers: [] };
  }
}
