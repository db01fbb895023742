import { type ReadonlySignal, type Signal, signal } from "@preact/signals-react";
import { createContext, useContext } from "react";
import type { NativeScrollEvent } from "react-native";
import { makeMutable, type SharedValue } from "react-native-reanimated";
import { PageType } from "@/core/currentPage/pageType";
import type { CashAnnouncement } from "@/features/store/cash-offer/cashAnnouncements";
import type { PresentedStoreFragment } from "@/shop/store/stores.generated";
import type {
  StoreAnnouncementFragment,
  StoreCashOfferQuery,
  StoreNavigationItemFragment,
  StoreQuery,
} from "./store.generated";

export type StoreReze = NonNullable<StoreQuery["reze"]>;
export type StoreSectionRecord = NonNullable<StoreReze["sections"]>[number];
export type StoreNavigationItem = StoreNavigationItemFragment;

/** The store's own, or what the app tells of its cash rewards. */
export type StoreAnnouncement = StoreAnnouncementFragment | CashAnnouncement;

/** What the reports of a store's page say of it. */
export interface StorePageData {
  pageViewUuid: string;
  pageType: PageType;
  rezeId: string;
  /** The store's id with the commerce platform; empty until it is known. */
  rezeCorvaneId: string;
}

/** The state of one store's page. The object stays; a view draws again only for the signals that it reads. */
export interface StoreScreen {
  rezeId: string;
  reze: ReadonlySignal<StoreReze | undefined>;
  /** Who the store is. Other pages may have told that already: it is there before the rest. */
  presentedReze: ReadonlySignal<PresentedStoreFragment | undefined>;
  /** Its cash rewards, with what the user has of them. Only for users who may have rewards. */
  cashOffer: ReadonlySignal<StoreCashOfferQuery | undefined>;
  /** There is something to show. */
  interactive: ReadonlySignal<boolean>;
  /** What the app tells of them. */
  cashAnnouncements: ReadonlySignal<readonly CashAnnouncement[]>;
  announcements: ReadonlySignal<readonly StoreAnnouncement[]>;
  /** What stands above the page is known, or has kept it waiting for long enough. */
  isReady: ReadonlySignal<boolean>;
  /** The page has taken its placeholder's place, and must not move any more. */
  isPageShown: ReadonlySignal<boolean>;
  shippingWarning: ReadonlySignal<{ title: string } | undefined>;
  error: ReadonlySignal<unknown>;
  /** As the server orders them. */
  sections: ReadonlySignal<readonly StoreSectionRecord[]>;
  /** The collections that the page leads to. */
  navigationItems: ReadonlySignal<readonly StoreNavigationItem[]>;
  /** True when the app may show none of its products. */
  ineligible: ReadonlySignal<boolean | undefined>;
  pageData: ReadonlySignal<StorePageData>;
  /** The search inside the store lies over the page. */
  showTypeahead: Signal<boolean>;
  /** Asks for the store and its cash rewards anew. Never rejects: `error` tells. */
  refetch: () => Promise<void>;

  /** How far the page has scrolled, in points. */
  scrollY: SharedValue<number>;
  atBottom: SharedValue<boolean>;
  /** A worklet, for the page's list. */
  onScroll: (event: NativeScrollEvent) => void;
  // Measured by the views that they are named after.
  announcementsHeight: SharedValue<number>;
  navigationBarHeight: SharedValue<number>;
  showStickyCategoryTabBar: SharedValue<boolean>;
  /** Where the store's name stands in the list's header. */
  lockupLayoutY: SharedValue<number>;
}

const DEFAULT_STORE_SCREEN: StoreScreen = {
  rezeId: "",
  reze: signal(undefined),
  presentedReze: signal(undefined),
  cashOffer: signal(undefined),
  interactive: signal(false),
  cashAnnouncements: signal([]),
  announcements: signal([]),
  isReady: signal(false),
  isPageShown: signal(false),
  shippingWarning: signal(undefined),
  error: signal(undefined),
  sections: signal([]),
  navigationItems: signal([]),
  ineligible: signal(undefined),
  pageData: signal({ pageViewUuid: "", pageType: PageType.Store, rezeId: "", rezeCorvaneId: "" }),
  showTypeahead: signal(false),
  refetch: async () => undefined,
  scrollY: makeMutable(0),
  atBottom: makeMutable(false),
  onScroll: () => {
    "worklet";
  },
  announcementsHeight: makeMutable(0),
  navigationBarHeight: makeMutable(0),
  showStickyCategoryTabBar: makeMutable(false),
  lockupLayoutY: makeMutable(0),
};

export const StoreScreenContext = createContext(DEFAULT_STORE_SCREEN);

/**
 * The store's page around the caller. Sheets are drawn above all screens and so outside of it: give them what they
 * need from here by closure.
 */
export const useStoreScreenContext = () => useContext(StoreScreenContext);
