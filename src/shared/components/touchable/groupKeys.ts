/** What choices stand in, by their role. */
const groupRoles: { readonly [role: string]: string | undefined } = { radio: "radiogroup", tab: "tablist" };

/** How far each key leads. Tabs stand side by side: up and down scroll the page below them. */
const steps: { readonly [role: string]: { readonly [key: string]: number | undefined } | undefined } = {
  radio: { ArrowLeft: -1, ArrowUp: -1, ArrowRight: 1, ArrowDown: 1 },
  tab: { ArrowLeft: -1, ArrowRight: 1 },
};

const choicesIn = (group: Element, role: string) => [
  ...group.querySelectorAll<HTMLElement>(`[role=${role}]:not([aria-disabled=true])`),
];

/** Leaves one stop in each group: where the user is, else what is chosen, else the first choice. */
function leaveOneStop() {
  for (const [role, groupRole] of Object.entries(groupRoles)) {
    for (const group of document.querySelectorAll(`[role=${groupRole}]`)) {
      const choices = choicesIn(group, role);
      const stop =
        choices.find((choice) => choice === document.activeElement) ??
        choices.find((choice) => choice.matches("[aria-checked=true], [aria-selected=true]")) ??
        choices[0];
      for (const choice of choices) choice.tabIndex = choice === stop ? 0 : -1;
    }
  }
}

function moveInGroup(event: KeyboardEvent) {
  const from = event.target as HTMLElement;
  const role = from.getAttribute("role") ?? "";
  const step = steps[role]?.[event.key];
  const group = step && from.closest(`[role=${groupRoles[role]}]`);
  if (!group || event.altKey || event.ctrlKey || event.metaKey) return;
  event.preventDefault();
  // Not from the last to the first: a long list has yet to draw its end.
  const choices = choicesIn(group, role);
  const to = choices[choices.indexOf(from) + step];
  if (!to) return;
  to.focus();
  // A sheet may close with the choice. There the space bar makes it.
  if (role === "tab" || !group.closest("[role=dialog]")) to.click();
}

/** Radio buttons and tabs, as browsers treat their own: one stop of the tab key a group, and arrows choose in it. */
function treatAsGroup(event: KeyboardEvent) {
  if (event.key === "Tab") leaveOneStop();
  else moveInGroup(event);
}

// For the whole page: every group, whoever drew it, has the same gap.
document.addEventListener("keydown", treatAsGroup, { capture: true });
