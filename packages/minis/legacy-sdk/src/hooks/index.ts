export * from "./MinisParamsProvider";
