export { Deck } from "./Deck";
export * from "./layers";
export * from "./useDeckCamera";
