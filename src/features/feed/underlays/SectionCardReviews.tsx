// TODO(feed underlays)
export const SectionCardReviews = () => null;
