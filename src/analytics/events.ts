import type {
  EventType,
  InteractionType,
  OrdersTrackingInteractionType,
  SmartOnboardingInteraction,
  TovoCashSheetType,
} from "./vocabulary";

/** The fields that hold neither a text nor an id. */
interface OtherFields {
  absoluteYPos: number;
  accessTokenAvailable: boolean;
  algorithmScore: number;
  averageRating: number;
  blurred: boolean;
  candidateRank: number;
  categories: readonly string[];
  ccpaEnforced: boolean;
  corvaneRezeId: number;
  count: number;
  deviceForeground: boolean;
  deviceTimestamp: number;
  displayed: boolean;
  displayOptions: readonly string[];
  eventTime: string | number;
  extraFields: unknown;
  feedAlgorithmScore: number;
  firstLaunch: boolean;
  freeDeliveryThreshold: number;
  gdprEnforced: boolean;
  hasDeliveryEstimate: boolean;
  hasFreeDeliveryTreshold: boolean;
  hasFreeShipping: boolean;
  hasPickupLocation: boolean;
  hasThumbnails: boolean;
  hasTovoPromise: boolean;
  isNewInstall: boolean;
  isProductDiscoverable: boolean;
  isReferral: boolean;
  isRestricted: boolean;
  isSystemEvent: boolean;
  itemIndex: number;
  length: number;
  linePos: number;
  listIds: readonly (string | number)[];
  listPos: number;
  listSize: number;
  loadedSuccessfully: boolean;
  maxDeliveryDays: number;
  maxOfferMultiplierShown: number;
  maxOfferValueAmount: number;
  maxRedeemableCash: number;
  minDeliveryDays: number;
  mobileOpenedUrlAtMs: number;
  offerAmountBelowMov: number;
  offerMinimumOrderValueRequired: number;
  price: number;
  productIds: readonly (string | number)[];
  products: unknown;
  quantity: number;
  rating: number;
  schemaVersion: number;
  sectionYPos: number;
  selectedColumnPosition: number;
  selectedPosition: number;
  selectedRowPosition: number;
  shippingCost: number;
  timestamp: number;
  totalPrice: number;
  totalRatings: number;
  totalReviews: number;
  tovoCashBalanceAmount: number;
  types: readonly string[];
  userInteraction: string | boolean;
  validSession: boolean;
  variantCost: number;
  xPos: number;
  yPos: number;
}

type Value<Name extends string> = Name extends keyof OtherFields
  ? OtherFields[Name]
  : Name extends `${string}Id`
    ? string | number
    : string;

/** What a reporter has no value for is left out, or null as the server gave it. */
type Fields<Name extends string> = { [Key in Name]?: Value<Key> | null };

/** The page an event happened on. An event that names none gets the current one. */
type Page = "pageType" | "pageValue" | "pageViewUuid";
type PreviousPage = "previousPageType" | "previousPageValue" | "previousPageViewUuid" | "previousSectionName";
type Campaign = "utmCampaign" | "utmContent" | "utmMedium" | "utmSource";
type Interaction = "interactionType" | "interactionValue";
type ShippingAddress = "shippingAddressCity" | "shippingAddressCountry" | "shippingAddressProvince";

/** A feed or page section with its ranking, and the item of it that was seen or pressed. */
type Recommendation = Fields<
  | Page
  | "absoluteYPos"
  | "actionsLabels"
  | "algorithmId"
  | "algorithmInferenceId"
  | "algorithmScore"
  | "algorithmVersion"
  | "averageRating"
  | "brokerId"
  | "campaignId"
  | "campaignType"
  | "candidateId"
  | "candidateRank"
  | "containerId"
  | "containerType"
  | "corvaneRezeId"
  | "displayOptions"
  | "entityHeading"
  | "entityId"
  | "entityStatus"
  | "entityType"
  | "feedAlgorithmId"
  | "feedAlgorithmScore"
  | "feedId"
  | "filterQueryId"
  | "hasThumbnails"
  | "impressionId"
  | "isProductDiscoverable"
  | "isReferral"
  | "isRestricted"
  | "mediaUrl"
  | "priceRuleId"
  | "recommendationFamily"
  | "recommendedSourceProductId"
  | "sectionFormat"
  | "sectionId"
  | "sectionYPos"
  | "subjectId"
  | "subjectType"
  | "subSectionId"
  | "totalReviews"
  | "versionId"
  | "xPos"
  | "yPos"
> & { variantId?: number | null };

type OrderEntity =
  | Page
  | "entityFeatures"
  | "entityId"
  | "entityStatus"
  | "entityType"
  | "referralPageType"
  | "referralPageValue"
  | "referralType"
  | "referralValue"
  | "sectionId"
  | "sectionYPos"
  | "xPos"
  | "yPos";

type PushNotification =
  | "deviceState"
  | "pushAgent"
  | "pushBody"
  | "pushId"
  | "pushObjectId"
  | "pushObjectType"
  | "pushSource"
  | "pushTitle"
  | "pushToken"
  | "pushType";

type NotifyNotification = Fields<
  "appId" | "deviceForeground" | "installationId" | "notificationId" | "notificationType"
>;

type CartLine =
  | "brokerId"
  | "cartId"
  | "pageType"
  | "pageViewUuid"
  | "price"
  | "productId"
  | "productVariantId"
  | "quantity"
  | "rezeCurrencyCode"
  | "sellingPlanId";

type MiniEntryPoint =
  | "contentId"
  | "entryPointLocation"
  | "entryPointType"
  | "miniHandle"
  | "miniId"
  | "orderId"
  | "productId"
  | "rezeId";

type Typeahead = Page | "typeaheadMicroSessionId" | "typeaheadSessionId";
type TypeaheadSelection = Typeahead | "selectedId" | "selectedQuery" | "selectedType";

/** Every kind of event that features report, with its fields. */
export interface AppEventFields {
  // Anything the user, or the app by itself, did
  interaction: Fields<
    | Page
    | "actionIntention"
    | "actionType"
    | "impressionId"
    | "interactionValue"
    | "isSystemEvent"
    | "uiComponentDescription"
    | "uiComponentId"
  > & { interactionType: InteractionType | SmartOnboardingInteraction };
  entity_interaction: Fields<
    Page | Interaction | "brokerId" | "entityId" | "entityType" | "isReferral" | "sellingPlanId"
  >;

  // Pages
  page_load: Fields<Page | PreviousPage>;
  page_load_start: Fields<Page | PreviousPage | Campaign | "isReferral" | "utmCampaignId">;
  page_load_end: Fields<
    Page | PreviousPage | Campaign | "isReferral" | "loadedSuccessfully" | "utmCampaignId"
  >;

  // App, installation and attribution
  clipboard_state: Fields<"clipboardState" | "pageType">;
  continue_user_activity_ad_click: Fields<
    | Campaign
    | "activityTransition"
    | "deepLinkMatch"
    | "deepLinkPath"
    | "mobileOpenedUrl"
    | "mobileOpenedUrlAtMs"
    | "utmCampaignId"
  >;
  device_attestation_challenge: Fields<
    | "deviceAttestationError"
    | "deviceAttestationProvider"
    | "deviceAttestationToken"
    | "deviceTimestamp"
    | "operationName"
  >;
  global_values: object;
  new_user_create: Fields<"accessTokenAvailable" | "firstLaunch" | "previousUserId" | "signedOutUserId">;
  onboarding: Fields<"sessionToken" | "sessionTokenSource">;
  opened: Fields<
    | Campaign
    | "deepLinkPath"
    | "isNewInstall"
    | "openedBy"
    | "openedByValue"
    | "publisherRezeId"
    | "sessionToken"
    | "utmId"
  >;
  user_activity: { activityTransition: "app_launch" | "active" | "inactive" };
  web_auth_session_completed: Fields<"exitReason" | "validSession">;

  // Push notifications
  notify_notification_delivered: NotifyNotification;
  notify_notification_opened: NotifyNotification;
  push_notification_delivered: Fields<PushNotification>;
  push_notification_received: Fields<
    PushNotification | "action" | "deviceForeground" | "displayed" | "userInteraction"
  >;
  push_notification_status_change: Fields<"newChoice" | "previousChoice">;

  // Feed, recommendations and ads
  boosted_entity_impression: Fields<
    "boostCampaignId" | "entityId" | "entityType" | "maxRedeemableCash" | "pageType" | "pageViewUuid"
  >;
  entity_card_impression: Fields<
    "entityId" | "entityType" | "pageType" | "pageViewUuid" | "sectionId" | "yPos"
  >;
  entity_recommendation_clicks: Recommendation;
  entity_recommendation_impressions: Recommendation;
  entity_recommendation_long_press: Fields<
    "blurred" | "brokerId" | "entityId" | "entityType" | "pageType" | "sectionId"
  >;
  tovo_ads_ad_click: Fields<"adResponseId" | "adType" | "brokerId" | "campaignId" | "sectionId">;
  tovo_ads_ad_impression: Fields<
    | "adResponseId"
    | "adType"
    | "brokerId"
    | "buyerTovoCashCurrencyCode"
    | "campaignCountryCode"
    | "campaignId"
    | "offersPageFilterScope"
    | "sectionId"
    | "sectionYPos"
    | "xPos"
    | "yPos"
  >;

  // Stores and their marketing
  automatic_discount_impression: Fields<
    | "brokerId"
    | "discountClass"
    | "discountMinRequirements"
    | "discountType"
    | "discountValue"
    | "entityId"
    | "pageType"
    | "pageViewUuid"
  >;
  client_follow: Fields<"action" | "context" | "pageType" | "rezeId">;
  marketing_activity_click: Fields<Page | "brokerId" | "entityId" | "interactionValue" | "uiComponentType">;
  marketing_activity_impression: Fields<Page | "brokerId" | "entityId" | "uiComponentType">;

  // Products
  pdp_entity_impression: Fields<"brokerId" | "impressionType" | "pageType" | "productId" | "variantId">;
  product_chat_message_sent: Fields<
    "messageBody" | "pageViewUuid" | "productChatId" | "productMessageId" | "sentBy"
  > & {
    /** A list as JSON. */
    productIds?: string;
  };
  product_details_media_impression: Fields<
    | "brokerId"
    | "itemIndex"
    | "listSize"
    | "mediaId"
    | "mediaType"
    | "pageType"
    | "pageViewUuid"
    | "productId"
  >;
  product_favorite_action: Fields<
    | "action"
    | "brokerId"
    | "listIds"
    | "miniId"
    | "pageViewUuid"
    | "productId"
    | "recommendationFamily"
    | "recommendedSourceProductId"
    | "section"
    | "variantId"
  >;
  product_image_load_failure: Fields<"imageUrl" | "productId" | "rezeId">;
  product_list_action: Fields<
    | "action"
    | "brokerId"
    | "listId"
    | "listName"
    | "oldListName"
    | "privacyStatus"
    | "productId"
    | "variantId"
  >;
  product_page_shipping_facts_received: Fields<
    | ShippingAddress
    | "brokerId"
    | "deliveryEstimate"
    | "factsId"
    | "freeDeliveryThreshold"
    | "freeDeliveryThresholdCurrencyCode"
    | "hasDeliveryEstimate"
    | "hasFreeDeliveryTreshold" // The collector spells it so.
    | "hasFreeShipping"
    | "hasPickupLocation"
    | "hasTovoPromise"
    | "holidayMessage"
    | "maxDeliveryDays"
    | "minDeliveryDays"
    | "pageType"
    | "pageViewUuid"
    | "pickupAddressCity"
    | "pickupAddressCountry"
    | "pickupAddressProvince"
    | "pickupAddressStreet"
    | "pickupAddressZipCode"
    | "pickupLocation"
    | "presentmentTemplateConditionallyFree"
    | "presentmentTemplateDestination"
    | "presentmentTemplateExpiry"
    | "presentmentTemplateTitle"
    | "productId"
    | "shippingAddressSource"
    | "shippingAddressStreet"
    | "shippingAddressZipCode"
    | "shippingCost"
    | "shippingCostCurrencyCode"
    | "variantCost"
    | "variantCurrencyCode"
    | "variantId"
  >;

  // Search
  product_search_null_state_action: Fields<TypeaheadSelection | "selectedSource">;
  product_search_null_state_suggestions_load: Fields<Typeahead | "suggestions">;
  product_search_serp_result_action: Fields<
    | "actionType"
    | "selectedColumnPosition"
    | "selectedId"
    | "selectedModuleId"
    | "selectedPosition"
    | "selectedRowPosition"
    | "selectedType"
    | "serpMicroSessionId"
    | "serpSessionId"
  >;
  product_search_typeahead_action: Fields<
    TypeaheadSelection | "queryString" | "selectedPosition" | "selectedQuerySource"
  >;
  product_search_typeahead_results_load: Fields<Typeahead | "results">;

  // Cart and checkout
  cart_line_item_impression: Fields<
    | CartLine
    | "campaignId"
    | "campaignType"
    | "linePos"
    | "listPos"
    | "offerAmountBelowMov"
    | "offerMinimumOrderValueRequired"
  >;
  cart_line_item_update: Fields<CartLine> & { eventType: EventType };
  checkout_track: Fields<
    | ShippingAddress
    | "brokerId"
    | "checkoutType"
    | "customerId"
    | "eventType"
    | "eventValue"
    | "orderId"
    | "pageViewUuid"
    | "productIds"
    | "referralType"
    | "referralValue"
    | "rezeId"
  >;
  in_app_checkout_flow_type: Fields<"checkoutId" | "flowType">;
  tovo_raw_customer_event: Fields<
    | Campaign
    | "apiClientId"
    | "cartToken"
    | "ccpaEnforced"
    | "channel"
    | "clickId"
    | "clickIdType"
    | "clientIdType"
    | "currency"
    | "eventId"
    | "eventName"
    | "eventSource"
    | "eventTime"
    | "eventType"
    | "extraFields"
    | "gdprEnforced"
    | "internalSource"
    | "ipCountryCode"
    | "orderId"
    | "products"
    | "rezeId"
    | "schemaName"
    | "schemaNamespace"
    | "schemaVersion"
    | "subChannel"
    | "totalPrice"
    | "utmTerm"
  >;

  // Orders and deliveries
  branded_promise_impression: Fields<
    Page | "orderId" | "orderPromiseStatus" | "promiseHandle" | "promiseId" | "referralType" | "referralValue"
  >;
  csat_survey_dismissed: Fields<"customerSatisfactionSurveyId">;
  csat_survey_feedback_submitted: Fields<"body" | "categories" | "customerSatisfactionSurveyId">;
  csat_survey_presented: Fields<"customerSatisfactionSurveyId">;
  csat_survey_rating_submitted: Fields<"customerSatisfactionSurveyId" | "rating">;
  order_entity_impression: Fields<OrderEntity>;
  order_entity_interaction: Fields<OrderEntity | Interaction>;
  order_tracker_feedback_received: Fields<"comment" | "objectId" | "objectType" | "types">;
  orders_tracking: Fields<Page | "interactionValue"> & { interactionType: OrdersTrackingInteractionType };
  tovo_order_tracking_user_satisfaction_element_loaded: Fields<
    "elementId" | "elementType" | "elementValue" | "pageType" | "pageViewUuid" | "timestamp" | "yPos"
  >;

  // Reviews
  reviews_collect_flow_end: Fields<
    | "corvaneProductId"
    | "endOfFlowReason"
    | "length"
    | "lineItemId"
    | "orderId"
    | "rating"
    | "reviewId"
    | "submissionType"
  >;
  reviews_collect_impression: Fields<
    | "corvaneProductId"
    | "entryPointType"
    | "length"
    | "lineItemId"
    | "orderId"
    | "rating"
    | "referralType"
    | "reviewId"
  >;
  reviews_leave_a_review_cta_impression: Fields<"corvaneProductId" | "lineItemId" | "orderId">;
  /** Also every field of the product's review summary. */
  reviews_product_impression: Fields<
    | "averageRating"
    | "corvaneProductId"
    | "entityId"
    | "entityType"
    | "pageType"
    | "totalRatings"
    | "totalReviews"
    | "uiComponentType"
  >;
  reviews_search_and_filters_result: Fields<"count" | "filterQueryId" | "filters" | "query">;

  // Cash rewards
  tovo_cash_activity_item_card_impression: Fields<"eventType">;
  tovo_cash_balance_details: Fields<
    "entryPointPageType" | "tovoCashBalanceAmount" | "tovoCashBalanceCurrencyCode"
  >;
  tovo_cash_expiration_card_impression: object;
  tovo_cash_offers_action_sheet: Fields<
    | "brokerId"
    | "entryPointPageType"
    | "maxOfferMultiplierShown"
    | "maxOfferValueAmount"
    | "maxOfferValueCurrencyCode"
  > & { sheetType: TovoCashSheetType };

  // Minis
  minis_add_to_cart_button_tap: Fields<
    "actionName" | "miniId" | "pageName" | "productId" | "quantity" | "variantId"
  >;
  minis_click: Fields<MiniEntryPoint>;
  /** Also every field of the extension's context. */
  minis_impression: Fields<MiniEntryPoint>;
  minis_personal_information_retrieved: Fields<"miniId" | "retrievedInformationType" | "rezeId">;
  minis_view_product_page: Fields<"installDeviceId" | "miniId" | "productId" | "referringPageName">;
}

export type AppEventKind = keyof AppEventFields;

export type AppEvent = { [Kind in AppEventKind]: { type: Kind } & AppEventFields[Kind] }[AppEventKind];
