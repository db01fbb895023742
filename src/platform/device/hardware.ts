export { brand, deviceName, isDevice, manufacturer, modelName, osVersion } from "expo-device";
