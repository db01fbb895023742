/** TODO(pay): the next instalments. */
export const UpcomingPaymentsSection = () => null;
