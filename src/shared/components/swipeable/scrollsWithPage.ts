/** For the view that a swipe moves aside. Phones scroll the page under it by themselves. */
export const scrollsWithPage = {};
