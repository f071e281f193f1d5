// React Native Web lets the space key press buttons, but not checkboxes and radios.
document.addEventListener('keydown', event => {
  const { key, target } = event;
  if (key !== ' ' || event.defaultPrevented || !(target instanceof HTMLElement)) return;
  if (!target.matches('[role=checkbox], [role=radio]')) return;
  // The page would scroll.
  event.preventDefault();
  if (!event.repeat) target.click();
});
