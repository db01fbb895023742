/** Whether the cards of sections take part in the animation of the feed that snaps. They never do. */
export const useSuperfeedEnabled = () => ({ stickyFeedEnabled: false });
