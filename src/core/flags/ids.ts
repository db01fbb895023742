/** The features that the server switches on and off, under the ids that it knows them by. */
export const FeatureFlag = {
  /** The tools for staff. */
  InternalTools: "f_c74ea4dd",
  /** Takes minis' developer mode away from production builds. */
  MinisDeveloperModeOff: "f_1112520d",
  /** Rewards for people who are not verified yet. */
  GuestOffers: "f_2824271d",
  CampaignAttribution: "f_4633bf65",
  NativeAgent: "f_81cb0eb1",
  /** Nobody runs a mini before agreeing to its terms. */
  MiniConsent: "f_67233d24",
  AccountPasskeyNotice: "f_0c41b03b",
  ShoppingEventVisuals: "f_46b0805c",
  NewConnectedAccounts: "f_f63a13df",
  /** Similar products on a canvas of their own, in place of the search. */
  ProductCanvas: "f_feda0581",
  /** The checkout's page says itself that the order is placed, and stays open. */
  CheckoutWebConfirmation: "f_5b90e2c7",
  /** The order's confirmation opens before the order is there. */
  CheckoutImmediateConfirmation: "f_e18d4a36",
  /** A confirmed order tells that a store has its own page. */
  OrderReferral: "f_70c3f9b2",
  NewDeliveryPromise: "f_caa0d12f",
  /** The page of an order to fetch leads to the store. */
  BetterPickups: "f_cf81edea",
  /** Dark mode, for those who have dynamic heights too. */
  DarkMode: "f_5ce31872",
  /** The look of the holiday sale of 2025 for the page of a shopping event. */
  HolidaySale2025: "f_6d20be94",
  /** New users are asked what they shop for. */
  GenderPreferences: "f_a94c17e2",
} as const;
export type FeatureFlag = (typeof FeatureFlag)[keyof typeof FeatureFlag];

export const Experiment = {
  DealsFeedPrefetch: "e_7649c52f",
  MerchantTrustProducts: "e_147357e0",
  TrackingTab: "e_497c67b7",
  NativeAgent: "e_e5cc4beb",
  DynamicTabBar: "e_b5c5ae21",
  StorefrontPreload: "e_f7536a6e",
  PasskeySheet: "e_ebe3966d",
  DynamicStoreCondensed: "e_4eba937b",
  DynamicStoreNoForYou: "e_61493de5",
  DynamicHeights: "e_8294aa32",
} as const;
export type Experiment = (typeof Experiment)[keyof typeof Experiment];

/** What a user can be assigned to in an experiment. The server can know others. */
export const Variant = {
  Control: "v_11937282",
  Treatment: "v_151ee815",
  TreatmentA: "v_0b98f90f",
  TreatmentB: "v_eff56fcb",
  DealsPrefetchA: "v_468d3b66",
  DealsPrefetchB: "v_53722118",
} as const;
export type Variant = (typeof Variant)[keyof typeof Variant];
