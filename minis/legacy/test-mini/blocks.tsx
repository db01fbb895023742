// What the mini draws into the app's own pages. A press opens the mini.
import { useTovoActions } from "@app/minis-legacy-sdk";
import { Button, Link, ProductOfferCard } from "@app/minis-legacy-sdk/blocks";
import { TOVO } from "@app/minis-platform/partners";
import { useState } from "react";

/**
 * Each level may be missing or null, so the block has to draw without any data from the page.
 */
interface ProductBlockProps {
  extensionData?: { product?: { title?: string | null } | null } | null;
}

/**
 * Only null and undefined fall back to "hello, default title!"; an empty title would stay empty.
 */
export const ProductBlock = ({ extensionData }: ProductBlockProps) => (
  <Link actionText={`hello, ${extensionData?.product?.title ?? "default title"}!`} />
);

/** Tries what a block may do with the page's buttons. */
export function BuyButtonsBlock() {
  const { setBuyButtonsEnabled } = useTovoActions();
  // Starts as on without asking the app, and the button's text follows this state alone.
  const [isOn, setOn] = useState(true);
  // Both calls use the isOn of the same render, so the text and the app are given the same new
  // value: from true, both get false.
  const change = () => {
    setOn(!isOn);
    void setBuyButtonsEnabled(!isOn);
  };
  return <Button text={isOn ? "Switch the buy buttons off" : "Switch the buy buttons on"} onPress={change} />;
}

export const StoreBlock = () => <Link actionText="Action text" />;

/**
 * Amounts are strings, so "405.95" keeps its decimals as written.
 */
const usd = (amount: string) => ({ amount, currencyCode: "USD" });
const image = { altText: null, url: `${TOVO.server}/cdn/test-mini-offer` };

const offer = {
  title: "Widget! Check this offer!",
  image,
  discountedPrice: usd("405.95"),
  originalPrice: usd("605.95"),
  variantId: "gid://corvane/ProductVariant/43695240413206",
  expiresAt: new Date("2099-03-22T23:59:59.000Z"),
};

const order = { id: "gid://corvane/Order/123" };

/**
 * With no reviews the average is null rather than 0, which would read as a rating.
 */
const product = {
  id: "gid://corvane/Product/7982542651414",
  title: "The Frostline Snowboard",
  image,
  price: usd("605.95"),
  reviewsAverageRating: null,
  reviewsCount: 0,
  reze: { id: "gid://corvane/Reze/62104633599", image: null, name: "Tovo Minis Test Store" },
};

/** The same sample, whatever order it stands beside. */
export const OfferBlock = () => <ProductOfferCard product={product} offer={offer} order={order} />;
