export default {
  PasscodeInput: { A11yLabel: "Code of %{count} digits" },
  TextField: { ClearA11yLabel: "Clear %{label}" },
};
