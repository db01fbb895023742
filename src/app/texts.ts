// Joins the texts of every room. A feature adds a line above and one below, each in its alphabetical place.
import boot from "@/app/boot/texts.en";
import containers from "@/app/containers/texts.en";
import core from "@/core/i18n/texts.en";
import { addTexts } from "@/core/i18n/translator";
import accountAvatar from "@/features/account/avatar/texts.en";
import accountConnections from "@/features/account/connections/texts.en";
import accountDeletion from "@/features/account/deletion/texts.en";
import accountPage from "@/features/account/page/texts.en";
import people from "@/features/account/people/texts.en";
import privacy from "@/features/account/privacy/texts.en";
import publicProfile from "@/features/account/public-profile/texts.en";
import accountSettings from "@/features/account/settings/texts.en";
import searchTabBar from "@/features/agent/tab-bar/texts.en";
import agent from "@/features/agent/texts.en";
import productBundles from "@/features/cart/bundles/texts.en";
import cart from "@/features/cart/texts.en";
import cartUpsell from "@/features/cart/upsell/texts.en";
import addressSearch from "@/features/checkout/address-search/texts.en";
import checkoutCard from "@/features/checkout/card/texts.en";
import checkoutSteps from "@/features/checkout/onboarding/texts.en";
import checkout from "@/features/checkout/texts.en";
import feedProductActions from "@/features/feed/actions/texts.en";
import announcements from "@/features/feed/cards/announcement/texts.en";
import feedBalance from "@/features/feed/cards/balance/texts.en";
import feedMerchantCards from "@/features/feed/cards/merchant/texts.en";
import feedPlainCards from "@/features/feed/cards/plain/texts.en";
import feedProductCards from "@/features/feed/cards/product/texts.en";
import feedCards from "@/features/feed/cards/small/texts.en";
import feedSpotlight from "@/features/feed/cards/spotlight/texts.en";
import feedHeaders from "@/features/feed/header/texts.en";
import feedIncentives from "@/features/feed/incentives/texts.en";
import feedIntro from "@/features/feed/intro/texts.en";
import feedProductCard from "@/features/feed/product-card/texts.en";
import feedProducts from "@/features/feed/products/texts.en";
import feedScreens from "@/features/feed/screens/texts.en";
import feedSheet from "@/features/feed/sheet/texts.en";
import feedSwipe from "@/features/feed/swipe/texts.en";
import feedUnderlays from "@/features/feed/underlays/texts.en";
import feedback from "@/features/feedback/texts.en";
import home from "@/features/home/texts.en";
import lists from "@/features/lists/texts.en";
import login from "@/features/login/texts.en";
import miniEntryPoints from "@/features/mini-entry-points/texts.en";
import miniActions from "@/features/minis/actions/texts.en";
import miniConsent from "@/features/minis/consent/texts.en";
import minisDeveloperMode from "@/features/minis/developer-mode/texts.en";
import miniExtensions from "@/features/minis/extensions/texts.en";
import miniFrame from "@/features/minis/frame/texts.en";
import miniInfoSheet from "@/features/minis/info-sheet/texts.en";
import minisList from "@/features/minis/list/texts.en";
import webMinis from "@/features/minis/web/texts.en";
import pushes from "@/features/notifications/push/texts.en";
import notifications from "@/features/notifications/texts.en";
import onboarding from "@/features/onboarding/texts.en";
import connectEmail from "@/features/order-import/connect/texts.en";
import orderEmails from "@/features/order-import/emails/texts.en";
import emailForwarding from "@/features/order-import/forwarding/texts.en";
import gmailImport from "@/features/order-import/gmail/texts.en";
import mailboxes from "@/features/order-import/mailboxes/texts.en";
import outlookImport from "@/features/order-import/outlook/texts.en";
import addDelivery from "@/features/orders/add-delivery/texts.en";
import buyAgain from "@/features/orders/buy-again/texts.en";
import carbon from "@/features/orders/carbon/texts.en";
import orderCards from "@/features/orders/cards/texts.en";
import orderConfirmation from "@/features/orders/confirmation/texts.en";
import deliveryBanners from "@/features/orders/delivery-banners/texts.en";
import deliveryCarrier from "@/features/orders/delivery-carrier/texts.en";
import deliveryMenu from "@/features/orders/delivery-menu/texts.en";
import deliveryOrder from "@/features/orders/delivery-order/texts.en";
import deliveryScreen from "@/features/orders/delivery-screen/texts.en";
import deliveryTimeline from "@/features/orders/delivery-timeline/texts.en";
import orderHistory from "@/features/orders/history/texts.en";
import orderLines from "@/features/orders/line-item/texts.en";
import ordersList from "@/features/orders/list/texts.en";
import mailboxOffer from "@/features/orders/mailbox-offer/texts.en";
import notices from "@/features/orders/notices/texts.en";
import orderDetails from "@/features/orders/order-details/texts.en";
import orderMenu from "@/features/orders/order-menu/texts.en";
import orderOffers from "@/features/orders/order-offers/texts.en";
import orderPage from "@/features/orders/order-page/texts.en";
import pastOrders from "@/features/orders/past/texts.en";
import problemReport from "@/features/orders/problem-report/texts.en";
import deliveryPromise from "@/features/orders/promise/texts.en";
import appRating from "@/features/orders/rating/texts.en";
import orderReceipt from "@/features/orders/receipt/texts.en";
import olderSections from "@/features/orders/recommendations/texts.en";
import orderReturns from "@/features/orders/returns/texts.en";
import orderRows from "@/features/orders/rows/texts.en";
import ordersSearch from "@/features/orders/search/texts.en";
import storeOrders from "@/features/orders/store-history/texts.en";
import trackingSurvey from "@/features/orders/survey/texts.en";
import trackingTab from "@/features/orders/tracking-tab/texts.en";
import passkeys from "@/features/passkeys/texts.en";
import addCard from "@/features/pay/add-card/texts.en";
import checkoutAddress from "@/features/pay/address-form/texts.en";
import payAddresses from "@/features/pay/addresses/texts.en";
import payApproval from "@/features/pay/approval/texts.en";
import autopay from "@/features/pay/autopay/texts.en";
import cardForm from "@/features/pay/card-form/texts.en";
import cardPictures from "@/features/pay/card-pictures/texts.en";
import cardBrands from "@/features/pay/cards/texts.en";
import inStorePurchases from "@/features/pay/in-store/texts.en";
import instalmentPayment from "@/features/pay/payment/texts.en";
import payPlan from "@/features/pay/plan/texts.en";
import setupCard from "@/features/pay/setup-card/texts.en";
import paySignup from "@/features/pay/sign-up/texts.en";
import threeDSecure from "@/features/pay/three-d-secure/texts.en";
import upcomingPayments from "@/features/pay/upcoming/texts.en";
import phoneVerification from "@/features/pay/verification/texts.en";
import productBuying from "@/features/product/buying/texts.en";
import productDrops from "@/features/product/drops/texts.en";
import productGeoGate from "@/features/product/geo-gate/texts.en";
import productMedia from "@/features/product/media/texts.en";
import productOptions from "@/features/product/options/texts.en";
import productRegistration from "@/features/product/registration/texts.en";
import productReports from "@/features/product/reports/texts.en";
import productShipping from "@/features/product/shipping/texts.en";
import product from "@/features/product/texts.en";
import promotions from "@/features/promotions/texts.en";
import returns from "@/features/returns/texts.en";
import reviews from "@/features/reviews/texts.en";
import cashActivity from "@/features/rewards/activity/texts.en";
import cashClaims from "@/features/rewards/claims/texts.en";
import cashCollect from "@/features/rewards/collect/texts.en";
import cashOffers from "@/features/rewards/offers/texts.en";
import searchBars from "@/features/search/bars/texts.en";
import searchCanvas from "@/features/search/canvas/texts.en";
import searchFilterBar from "@/features/search/filter-bar/texts.en";
import searchFilterScreens from "@/features/search/filter-screens/texts.en";
import searchFilterSheet from "@/features/search/filter-sheet/texts.en";
import searchFilters from "@/features/search/filters/texts.en";
import searchInStore from "@/features/search/in-store/texts.en";
import searchResults from "@/features/search/results/texts.en";
import searchResultsList from "@/features/search/results-list/texts.en";
import search from "@/features/search/texts.en";
import searchTypeahead from "@/features/search/typeahead/texts.en";
import shoppableVideo from "@/features/shoppable-video/texts.en";
import shoppingEvent from "@/features/shopping-event/texts.en";
import storeCash from "@/features/store/cash-offer/texts.en";
import storeCashSheets from "@/features/store/cash-sheets/texts.en";
import storeTabs from "@/features/store/category-tabs/texts.en";
import storeCollection from "@/features/store/collection/texts.en";
import storeContact from "@/features/store/contact/texts.en";
import followedStores from "@/features/store/followed/texts.en";
import storeHeader from "@/features/store/header/texts.en";
import storeListing from "@/features/store/listing/texts.en";
import storeMenu from "@/features/store/menu/texts.en";
import storeOffers from "@/features/store/offers/texts.en";
import storeOverflow from "@/features/store/overflow/texts.en";
import store from "@/features/store/page/texts.en";
import storePills from "@/features/store/pills/texts.en";
import storePolicies from "@/features/store/policies/texts.en";
import storeResults from "@/features/store/results/texts.en";
import storeScreenshot from "@/features/store/screenshot/texts.en";
import storeSearch from "@/features/store/search/texts.en";
import storefront from "@/features/store/storefront/texts.en";
import terms from "@/features/terms/texts.en";
import links from "@/navigation/links/texts.en";
import tabs from "@/navigation/tabs/texts.en";
import network from "@/network/hooks/texts.en";
import accessibility from "@/shared/components/accessibility/texts.en";
import avatar from "@/shared/components/avatar/texts.en";
import banner from "@/shared/components/banner/texts.en";
import collapsible from "@/shared/components/collapsible/texts.en";
import errorViews from "@/shared/components/error-views/texts.en";
import forms from "@/shared/components/forms/texts.en";
import header from "@/shared/components/header/texts.en";
import images from "@/shared/components/images/texts.en";
import mapsApp from "@/shared/components/maps-app/texts.en";
import quantityPicker from "@/shared/components/quantity-picker/texts.en";
import searchInput from "@/shared/components/search-input/texts.en";
import sectionHeader from "@/shared/components/section-header/texts.en";
import sheets from "@/shared/components/sheets/texts.en";
import toast from "@/shared/components/toast/texts.en";
import accountProfile from "@/shop/account/texts.en";
import carts from "@/shop/cart/texts.en";
import checkoutStart from "@/shop/checkout/texts.en";
import favorites from "@/shop/lists/texts.en";
import ordersStatus from "@/shop/orders/texts.en";
import ratings from "@/shop/reviews/texts.en";
import cashRewards from "@/shop/rewards/texts.en";
import follow from "@/shop/store/follow/texts.en";

const rooms = [
  accessibility,
  accountAvatar,
  accountConnections,
  accountDeletion,
  accountPage,
  accountProfile,
  accountSettings,
  addCard,
  addDelivery,
  addressSearch,
  agent,
  announcements,
  appRating,
  autopay,
  avatar,
  banner,
  boot,
  buyAgain,
  carbon,
  cardBrands,
  cardForm,
  cardPictures,
  cart,
  carts,
  cartUpsell,
  cashActivity,
  cashClaims,
  cashCollect,
  cashOffers,
  cashRewards,
  checkout,
  checkoutAddress,
  checkoutCard,
  checkoutStart,
  checkoutSteps,
  collapsible,
  connectEmail,
  containers,
  core,
  deliveryBanners,
  deliveryCarrier,
  deliveryMenu,
  deliveryOrder,
  deliveryPromise,
  deliveryScreen,
  deliveryTimeline,
  emailForwarding,
  errorViews,
  favorites,
  feedback,
  feedBalance,
  feedCards,
  feedHeaders,
  feedIncentives,
  feedIntro,
  feedMerchantCards,
  feedPlainCards,
  feedProductActions,
  feedProductCard,
  feedProductCards,
  feedProducts,
  feedScreens,
  feedSheet,
  feedSpotlight,
  feedSwipe,
  feedUnderlays,
  follow,
  followedStores,
  forms,
  gmailImport,
  header,
  home,
  images,
  inStorePurchases,
  instalmentPayment,
  links,
  lists,
  login,
  mailboxes,
  mailboxOffer,
  mapsApp,
  miniActions,
  miniConsent,
  miniEntryPoints,
  miniExtensions,
  miniFrame,
  miniInfoSheet,
  minisDeveloperMode,
  minisList,
  network,
  notices,
  notifications,
  olderSections,
  onboarding,
  orderCards,
  orderConfirmation,
  orderDetails,
  orderEmails,
  orderHistory,
  orderLines,
  orderMenu,
  orderOffers,
  orderPage,
  orderReceipt,
  orderReturns,
  orderRows,
  ordersList,
  ordersSearch,
  ordersStatus,
  outlookImport,
  passkeys,
  pastOrders,
  payAddresses,
  payApproval,
  payPlan,
  paySignup,
  people,
  phoneVerification,
  privacy,
  publicProfile,
  problemReport,
  product,
  productBundles,
  productBuying,
  productDrops,
  productGeoGate,
  productMedia,
  productOptions,
  productRegistration,
  productReports,
  productShipping,
  promotions,
  pushes,
  quantityPicker,
  ratings,
  returns,
  reviews,
  search,
  searchBars,
  searchCanvas,
  searchFilterBar,
  searchFilters,
  searchFilterScreens,
  searchFilterSheet,
  searchInput,
  searchInStore,
  searchResults,
  searchResultsList,
  searchTabBar,
  searchTypeahead,
  sectionHeader,
  setupCard,
  sheets,
  shoppableVideo,
  shoppingEvent,
  store,
  storeCash,
  storeCashSheets,
  storeCollection,
  storeContact,
  storefront,
  storeHeader,
  storeListing,
  storeMenu,
  storeOffers,
  storeOrders,
  storeOverflow,
  storePills,
  storePolicies,
  storeResults,
  storeScreenshot,
  storeSearch,
  storeTabs,
  tabs,
  terms,
  threeDSecure,
  toast,
  trackingSurvey,
  trackingTab,
  upcomingPayments,
  webMinis,
];
for (const room of rooms) addTexts("en", room);
