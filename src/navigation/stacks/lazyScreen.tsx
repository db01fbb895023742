import type { ComponentType, ReactNode } from "react";

// biome-ignore lint/suspicious/noExplicitAny: a screen names the parameters that it takes.
type Screens<Name extends string> = { [name in Name]: ComponentType<any> };

/**
 * A screen that loads when it is first opened. In the browser it is a file of its own, so that the first load stays
 * small; on phones it is there at once. A spinner stands for it while it loads, or what is given.
 */
export const lazyScreen =
  <Name extends string>(load: () => Promise<Screens<Name>>, name: Name, _whileLoading?: ReactNode) =>
  () =>
    // The build makes a `require` of the `import` here.
    (load() as unknown as Screens<Name>)[name];
