import {
  createContext,
  type ReactNode,
  type RefObject,
  useContext,
  useEffect,
  useMemo,
  useRef,
  useState,
} from "react";
import type { HostInstance } from "react-native";
import type { SharedValue } from "react-native-reanimated";
import { useConst } from "@/core/state/hooks";
import { announceFormError } from "@/shared/components/accessibility/formErrors";

interface FormErrors {
  /** For the views that say what is wrong. Gives the function that takes the view out again. */
  add: (view: HostInstance) => () => void;
  tell: () => void;
}

const FormErrorsContext = createContext<FormErrors>({ add: () => () => undefined, tell: announceFormError });

/** Room above a message, for the field that it speaks of. */
const FIELD_ROOM = 200;

/** And for the message itself. */
const MESSAGE_ROOM = 40;

interface Props {
  /** What the form scrolls in. */
  scrollView: RefObject<(HostInstance & { scrollTo: (to: { y: number; animated: boolean }) => void }) | null>;
  contentOffset: SharedValue<number>;
  children: ReactNode;
}

/** Forms are often longer than the screen: the first of their errors comes into view when they are told. */
export function FormErrorsProvider({ scrollView, contentOffset, children }: Props) {
  const shown = useConst(() => new Set<HostInstance>());
  const [told, setTold] = useState(0);
  const value = useMemo(
    (): FormErrors => ({
      add(view) {
        shown.add(view);
        return () => shown.delete(view);
      },
      tell: () => setTold((last) => last + 1),
    }),
    [shown],
  );

  // The errors are drawn together with this, so they can be measured now.
  useEffect(() => {
    if (!told) return;
    announceFormError();
    const frame = scrollView.current;
    if (!frame || !shown.size) return;
    const errors = Promise.all([...shown].map(placeOf));
    void Promise.all([placeOf(frame), errors]).then(([{ top, height }, messages]) => {
      const first = Math.min(...messages.map((message) => message.top)) - top;
      if (first >= FIELD_ROOM && first + MESSAGE_ROOM <= height) return;
      frame.scrollTo({ y: Math.max(0, contentOffset.get() + first - FIELD_ROOM), animated: true });
    });
  }, [told, shown, scrollView, contentOffset]);

  return <FormErrorsContext value={value}>{children}</FormErrorsContext>;
}

const placeOf = (view: HostInstance) =>
  new Promise<{ top: number; height: number }>((found) =>
    view.measureInWindow((_left, top, _width, height) => found({ top, height })),
  );

/** Called by a form: tells its errors each time that `refusals`, the number of tries that failed, has grown. */
export function useToldFormErrors(refusals: number) {
  const { tell } = useContext(FormErrorsContext);
  useEffect(() => {
    if (refusals) tell();
  }, [refusals, tell]);
}

/** For the view that says what is wrong. */
export function useFormErrorView() {
  const view = useRef<HostInstance>(null);
  const { add } = useContext(FormErrorsContext);
  useEffect(() => (view.current ? add(view.current) : undefined), [add]);
  return view;
}
