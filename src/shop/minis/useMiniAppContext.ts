interface MiniAppContext {
  /** Of the mini that encloses the caller; absent outside of minis. */
  handle?: string;
  isRenderedInMini: boolean;
}

const outside: MiniAppContext = { isRenderedInMini: false };

/** The mini that encloses the caller. */
// TODO(minis): its provider.
export const useMiniAppContext = () => outside;
