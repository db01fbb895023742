import type { InlineContent } from "../texts/richText";
import { type FONT_SIZES, TRANSLATIONS } from "./constants";

type Maybe<Value> = Value | null | undefined;

type FontSize = keyof typeof FONT_SIZES;

/** How a text looks. Partners leave out what they don't care for. */
export interface TextLook {
  size?: FontSize;
  color?: string;
  emphasized?: boolean;
}

export interface ProductTitleSettings extends TextLook {
  inline_content?: Maybe<InlineContent>;
}

/** Paragraphs by their numbers: "0", "1" and so on. */
type Paragraphs = Record<string, string>;

export interface Description {
  enabled?: boolean;
  inline_content?: Maybe<InlineContent>;
  /** In place of it. */
  mini?: Maybe<{ full?: Maybe<Paragraphs>; truncated?: Maybe<Paragraphs>; read_more?: boolean }>;
}

export interface Discount {
  type?: "none" | "compare_at_price" | "amount" | "percent";
  /** In the product's currency, or a percentage. */
  value?: Maybe<number>;
}

export interface Timer {
  headline_mini?: string;
  timer_limit?: number;
  show_timer?: boolean;
  text?: Maybe<{ inline_content?: Maybe<InlineContent> }>;
  countdown?: Maybe<TextLook>;
}

interface Offer {
  hide_quantity?: boolean;
  hide_variant_selector?: boolean;
  /** The numbers in the ids of those that can be had. */
  variants?: Maybe<number[]>;
  product_title_settings?: Maybe<ProductTitleSettings>;
  description?: Maybe<Description>;
  discount?: Maybe<Discount>;
  price_color?: Maybe<{ now?: string; was?: string }>;
  /** They win over `price_color`. */
  prices?: Maybe<{ now?: Maybe<TextLook>; was?: Maybe<TextLook> }>;
}

/** What the partner says of an offer. A record of theirs stands whole in place of ours, so that much can be absent. */
export interface Settings {
  offer_id: Maybe<string | number>;
  checkout_offer_id: Maybe<string | number>;
  requires_shipping: Maybe<boolean>;
  reference_id: Maybe<string>;
  translations: Maybe<Partial<typeof TRANSLATIONS>>;
  offer: Maybe<Offer>;
  timer: Maybe<Timer>;
  /** Seconds. */
  timer_remaining: Maybe<number>;
  buttons: Maybe<{ buy?: Maybe<{ text?: string; inline_content?: Maybe<InlineContent> }> }>;
}

export const defaultSettings = (): Settings => ({
  offer_id: null,
  checkout_offer_id: null,
  requires_shipping: true,
  reference_id: "",
  translations: { ...TRANSLATIONS },
  offer: {
    hide_quantity: false,
    hide_variant_selector: false,
    variants: [],
    product_title_settings: { size: "middle", color: "#393838", emphasized: false, inline_content: null },
    description: {
      enabled: true,
      inline_content: null,
      mini: {
        full: { 0: "Include a short, benefit-driven description." },
        truncated: { 0: "Include a short, benefit-driven description ." },
        read_more: false,
      },
    },
    discount: { type: "none", value: 0 },
    price_color: { now: "#262626", was: "#262626" },
  },
  timer: {
    headline_mini: "Wait! Limited Time Offer",
    timer_limit: 10,
    show_timer: true,
    text: { inline_content: null },
    countdown: { size: "xmiddle", color: "#E32C2B", emphasized: true },
  },
  timer_remaining: 1000,
  buttons: { buy: { text: "Add to my order" } },
});
