// TODO(feed underlays)
export const GiftOverlay = () => null;
