/** The mini that encloses the caller; without a handle outside of minis. */
// TODO(minis): its provider.
export const useMiniAppContext = (): { handle?: string } => ({});
