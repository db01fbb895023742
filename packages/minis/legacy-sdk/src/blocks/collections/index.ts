export * from "./ImageCollection";
export { SectionTitle } from "./SectionTitle";
export * from "./VideoCollection";
export { CARD_HEIGHT, CARD_WIDTH } from "./VideoCollectionItem";
