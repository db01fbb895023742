/** An action that the app can't do yet. */
// TODO(minis): all that still come from here.
export function notYet(name: string) {
  return (): never => {
    throw new Error(`The app can't do "${name}" yet`);
  };
}
