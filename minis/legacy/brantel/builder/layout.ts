/** Of texts that stay on the screen: on small phones very large ones would leave no room for the products. */
export const MAX_TEXT_SCALE = 1.3;
