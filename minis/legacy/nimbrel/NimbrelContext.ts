import { createContext, useContext } from "react";

/** `deviceId` is how the partner knows the phone. It is empty until it is known. */
export const NimbrelContext = createContext({ deviceId: "" });

export const useNimbrelContext = () => useContext(NimbrelContext);
