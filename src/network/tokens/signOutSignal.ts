type Listener = () => void;

const listeners = new Set<Listener>();

/** Says that the server no longer knows the session. Lost while nobody listens. */
export function emitSignOutSignal() {
  for (const listener of [...listeners]) listener();
}

/** Gives back the function that ends the subscription. */
export function onSignOutSignal(listener: Listener) {
  listeners.add(listener);
  return () => {
    listeners.delete(listener);
  };
}
