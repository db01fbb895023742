import { useNavigation } from "@react-navigation/native";
import type { NativeStackNavigationProp } from "@react-navigation/native-stack";
import type { Routes } from "./types";

/** Leads to the mini's own screens. */
export const useAppNavigation = () => useNavigation<NativeStackNavigationProp<Routes>>();
