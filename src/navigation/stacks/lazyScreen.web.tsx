import { type ComponentType, type ReactNode, useEffect, useState } from "react";
import { FullscreenSpinner } from "@/shared/components/small-views/FullscreenSpinner";

// biome-ignore lint/suspicious/noExplicitAny: a screen names the parameters that it takes.
type Screen = ComponentType<any>;

export function lazyScreen<Name extends string>(
  load: () => Promise<{ [name in Name]: Screen }>,
  name: Name,
  whileLoading: ReactNode = <FullscreenSpinner />,
) {
  let Loaded: Screen | undefined;
  const fetchFile = async () => {
    Loaded = (await load())[name];
  };

  // biome-ignore lint/correctness/noComponentHookFactories: made once for each screen, while the app starts.
  function LazyScreen(props: object) {
    const [hasLoaded, setHasLoaded] = useState(Loaded !== undefined);
    const [failure, setFailure] = useState<{ error: unknown }>();
    useEffect(() => {
      if (hasLoaded) return;
      fetchFile().then(
        () => setHasLoaded(true),
        (error) => setFailure({ error }),
      );
    }, [hasLoaded]);
    // The view around every screen offers another try, which starts here anew.
    if (failure) throw failure.error;
    return Loaded ? <Loaded {...props} /> : whileLoading;
  }
  return Object.assign(() => LazyScreen, { fetchFile });
}
