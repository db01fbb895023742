export default {
  TextField: { ClearA11yLabel: "Clear %{label}" },
};
