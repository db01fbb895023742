export default {
  TovoCash: { Outline: { A11y: "Earn Tovo Cash here" } },
};
