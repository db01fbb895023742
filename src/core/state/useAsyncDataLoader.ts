import { useEffect, useState } from "react";

interface Loaded<Data> {
  data?: Data;
  error?: unknown;
}

/** What an asynchronous function gives, read when the component mounts and again for another function. */
export function useAsyncDataLoader<Data>(getter: () => Promise<Loaded<Data> | undefined>) {
  const [state, setState] = useState<Loaded<Data> & { loading: boolean }>({ loading: true });
  useEffect(() => {
    let isCurrent = true;
    void getter().then((result) => {
      if (isCurrent && result) setState({ loading: false, data: result.data, error: result.error });
    });
    return () => {
      isCurrent = false;
    };
  }, [getter]);
  return state;
}
