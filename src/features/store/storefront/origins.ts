/** Where stores' and checkouts' pages may lead. The system gets the addresses of others. */
export const ORIGIN_WHITE_LIST = [
  "https://*",
  "http://*",
  "brisko://*",
  "tovoapp://*",
  "about:blank",
  "about:srcdoc",
] as const;
