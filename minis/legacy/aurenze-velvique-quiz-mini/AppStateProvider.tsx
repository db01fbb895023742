import { createContext, type Dispatch, type ReactNode, useContext, useReducer } from "react";
import type { Answer, LastAnswerId, QuestionNumber } from "./questions/content";

interface AppState {
  /** What was confirmed last. */
  userResponses: { 1: Answer | null; 2: Answer | null; 3: Answer<LastAnswerId> | null };
  /** The brand's e-mail list has taken the user's address. */
  marketingAccepted: boolean;
}

const initialState: AppState = { userResponses: { 1: null, 2: null, 3: null }, marketingAccepted: false };

const SET_RESPONSE = "setResponse";
const SET_MARKETING_ACCEPTED = "setMarketingAccepted";

export const setResponseAction = (questionNumber: QuestionNumber, answer: Answer) =>
  ({ type: SET_RESPONSE, data: { questionNumber, answer } }) as const;
export const setMarketingAcceptedAction = (data: boolean) =>
  ({ type: SET_MARKETING_ACCEPTED, data }) as const;

type Action = ReturnType<typeof setResponseAction> | ReturnType<typeof setMarketingAcceptedAction>;

function appStateReducer(state: AppState, action: Action): AppState {
  switch (action.type) {
    case SET_RESPONSE: {
      const { questionNumber, answer } = action.data;
      return { ...state, userResponses: { ...state.userResponses, [questionNumber]: answer } };
    }
    case SET_MARKETING_ACCEPTED:
      return { ...state, marketingAccepted: action.data };
    default:
      throw new Error("Unknown action");
  }
}

const StateContext = createContext<AppState | null>(null);
const DispatchContext = createContext<Dispatch<Action> | null>(null);

export function AppStateProvider({ children }: { children: ReactNode }) {
  const [state, dispatch] = useReducer(appStateReducer, initialState);
  return (
    <StateContext value={state}>
      <DispatchContext value={dispatch}>{children}</DispatchContext>
    </StateContext>
  );
}

export function useAppState() {
  const state = useContext(StateContext);
  if (!state) throw new Error("useAppState must be used within an AppStateProvider");
  return state;
}

export function useAppDispatch() {
  const dispatch = useContext(DispatchContext);
  if (!dispatch) throw new Error("useAppDispatch must be used within an AppStateProvider");
  return dispatch;
}
