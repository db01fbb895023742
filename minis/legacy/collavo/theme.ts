/** The mini's own colours and sizes, beside those of the SDK. */
export const customTheme = {
  bottomPanel: { backgroundColor: "transparent", minHeight: 90 },
  colors: { primary: "#7C65E3" },
  contrast: { primary: "#000000" },
  gradient: { primary: ["#613EE5", "#7E62E9"] },
} as const;
