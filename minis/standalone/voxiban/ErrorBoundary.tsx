/*
 * Catches what its children throw while rendering and shows a panel, or the given fallback, in
 * their place. React first calls `getDerivedStateFromError`, which makes the next render show the
 * failure, and later `componentDidCatch`, which logs it. Errors in event handlers or promises
 * don't come here.
 */
import { Button, Text } from "@app/minis-sdk";
import { Component, type ErrorInfo, type ReactNode } from "react";
import { StyleSheet, View } from "react-native";

interface Props {
  /** In place of the standard one. */
  fallback?: ReactNode;
  children: ReactNode;
}

/**
 * Shows what broke, and starts the mini anew.
 *
 * @noUseSignals
 */
export class ErrorBoundary extends Component<Props, { caught?: { error: unknown } }> {
  /**
   * The error is wrapped, so that even a thrown `null` or `undefined` counts as caught.
   */
  override state: { caught?: { error: unknown } } = {};

  static getDerivedStateFromError(error: unknown) {
    return { caught: { error } };
  }

  override componentDidCatch(error: unknown, { componentStack }: ErrorInfo) {
    console.log("Error caught by ErrorBoundary:", error, componentStack);
  }

  /**
   * The children were unmounted, so they start with fresh state. If they throw again, the panel
   * returns.
   */
  resetError = () => this.setState({ caught: undefined });

  override render() {
    const { fallback, children } = this.props;
    const { caught } = this.state;
    if (!caught) return children;
    if (fallback) return fallback;
    // Anything can be thrown: taking `message` from `null` would break this render, too. A thrown
    // string has no message and gets the general words.
    const { message } = (caught.error ?? {}) as Partial<Error>;
    return (
      <View style={styles.panel}>
        <Text variant="sectionTitle" textAlign="center" accessibilityRole="header">
          Something went wrong
        </Text>
        <Text textAlign="center">{message || "An unknown error occurred"}</Text>
        <Button text="Try Again" onPress={this.resetError} />
      </View>
    );
  }
}

const styles = StyleSheet.create({
  panel: {
    flex: 1,
    alignItems: "center",
    justifyContent: "center",
    gap: 16,
    padding: 20,
    backgroundColor: "#F5F5F5",
  },
});
