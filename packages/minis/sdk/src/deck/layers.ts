/** A card that floats in a deck. Its left upper corner is at `x` and `y`, and `z` grows towards the viewer. */
export interface DeckCard {
  /** One of its kind in the deck. */
  id: string;
  x: number;
  y: number;
  z: number;
}

export interface DeckLayer {
  /** Cards from there to `zMax`, both included, float at `z`. */
  zMin: number;
  zMax: number;
  z: number;
}

/** Puts each card into the first layer that takes it, or else into the last one, or the one that is given. */
export const getCardsForLayers = <Card extends DeckCard>(
  cards: readonly Card[],
  layers: readonly DeckLayer[],
  otherwise = layers.at(-1),
): Card[] =>
  cards.map((card) => {
    const layer = layers.find(({ zMin, zMax }) => zMin <= card.z && card.z <= zMax) ?? otherwise;
    return { ...card, z: layer?.z ?? card.z };
  });

/** The cards of each layer. */
export const getLayersForCards = <Card extends DeckCard>(
  cards: readonly Card[],
  layers: readonly DeckLayer[],
): Card[][] => layers.map(({ z }) => cards.filter((card) => card.z === z));
