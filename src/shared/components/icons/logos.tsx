import { Path, Svg, type SvgProps } from "react-native-svg";

/** Keeps its own colours, whatever colour it is given. */
export function GoogleColoredLogo(props: SvgProps) {
  return (
    <Svg width={24} height={24} viewBox="0 0 256 256" fill="none" strokeWidth={38} {...props}>
      <Path d="M184.6 71.4A80 80 0 0 0 55.5 94.2" stroke="#EA4335" />
      <Path d="M55.5 94.2A80 80 0 0 0 55.5 161.8" stroke="#FBBC05" />
      <Path d="M55.5 161.8A80 80 0 0 0 184.6 184.6" stroke="#34A853" />
      <Path d="M184.6 184.6A80 80 0 0 0 208 128H132" stroke="#4285F4" />
    </Svg>
  );
}

/** The app's name in the current colour. */
export function TovoWordmark(props: SvgProps) {
  return (
    <Svg width={43} height={14} viewBox="0 0 43 14" fill="none" {...props}>
      <Path
        d="M3.8 1.2v7.6a4 4 0 0 0 8 0M1.2 4.8h8M23 8.8a4 4 0 1 1-8 0a4 4 0 1 1 8 0ZM25.2 4.8l3.5 8l3.5-8M41.8 8.8a4 4 0 1 1-8 0a4 4 0 1 1 8 0Z"
        stroke="currentColor"
        strokeWidth={2.3}
        strokeLinecap="round"
        strokeLinejoin="round"
      />
    </Svg>
  );
}

/** The name of the company that makes the app, in the current colour. */
export function CorvaneWordmark(props: SvgProps) {
  return (
    <Svg width={55} height={12} viewBox="0 0 58 12" fill="none" {...props}>
      <Path
        d="M7.2 3.6a3.4 3.4 0 1 0 0 4.8M16.6 6a3.4 3.4 0 1 1-6.8 0a3.4 3.4 0 1 1 6.8 0ZM19.6 9.4V2.6M19.6 5.4a2.8 2.8 0 0 1 3.6-2.6M25 2.6l2.9 6.8l2.9-6.8M39.6 6a3.4 3.4 0 1 1-6.8 0a3.4 3.4 0 1 1 6.8 0ZM39.6 2.6v6.8M42.8 9.4V2.6M42.8 5.4a2.5 2.5 0 0 1 5 0v4M50.4 6h6.4a3.2 3.2 0 1 0-1 2.3"
        stroke="currentColor"
        strokeWidth={1.7}
        strokeLinecap="round"
        strokeLinejoin="round"
      />
    </Svg>
  );
}
