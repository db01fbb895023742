export { OfferScreen as ViewerRoot } from "./OfferScreen";
