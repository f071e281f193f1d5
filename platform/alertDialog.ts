/*
 * Builds a modal `<dialog>` by hand and appends it to the page's body. Clicks and keys are only
 * reported, through `onPress` and `onDismiss`; neither takes the dialog away. That is left to the
 * caller, who has to keep the returned function and call it once the alert is settled.
 */
import type { AlertButton } from './alert.types';

type AlertDialogProps = {
  title: string;
  message?: string;
  /** What the person can fill in. */
  field?: HTMLInputElement;
  buttons: AlertButton[];
  onPress(button: AlertButton): void;
  /** The person tapped outside or pressed Escape. */
  onDismiss(): void;
};

/**
 * Travels inside each dialog and leaves the page with it. Two buttons fill a row exactly, as twice
 * (50% - 4px) plus the gap of 8px makes 100%; from three on they are stacked.
 */
const styles = `
  .system-alert {
    --card: #ffffff; --title: #17191c; --text: #5a6069; --button: #eef0f3; --pressed: #e0e3e8;
    --action: #0b63ce; --danger: #c92a2a;
    box-sizing: border-box; width: min(320px, calc(100vw - 48px)); max-height: calc(100vh - 48px);
    margin: auto; padding: 0; border: 0; border-radius: 20px; outline: none; overflow: auto;
    background: var(--card); box-shadow: 0 12px 48px rgb(0 0 0 / 0.28);
    font: 15px/1.4 system-ui, -apple-system, 'Segoe UI', Roboto, sans-serif; text-align: center;
    animation: system-alert-in 0.16s ease-out;
  }
  .system-alert::backdrop { background: rgb(0 0 0 / 0.45); animation: system-alert-fade 0.16s ease-out; }
  .system-alert-card { padding: 24px 20px 20px; }
  .system-alert h2 { margin: 0; color: var(--title); font-size: 17px; font-weight: 600; line-height: 1.3; }
  .system-alert p { margin: 8px 0 0; color: var(--text); white-space: pre-line; }
  .system-alert input {
    box-sizing: border-box; width: 100%; min-height: 44px; margin-top: 20px; padding: 8px 14px;
    border: 1px solid var(--pressed); border-radius: 12px; background: var(--card); color: var(--title); font: inherit;
    color-scheme: light dark;
  }
  .system-alert-buttons { display: flex; flex-wrap: wrap; gap: 8px; margin-top: 20px; }
  .system-alert-buttons:has(> :nth-child(3)) { flex-direction: column; }
  .system-alert button {
    flex: 1 0 calc(50% - 4px); min-height: 44px; padding: 8px 14px; border: 0; border-radius: 12px;
    background: var(--button); color: var(--action); font: inherit; font-weight: 600; cursor: pointer;
  }
  .system-alert button:hover, .system-alert button:active { background: var(--pressed); }
  .system-alert button:focus-visible { outline: 2px solid var(--action); outline-offset: 2px; }
  .system-alert .cancel { color: var(--title); font-weight: 500; }
  .system-alert .destructive { color: var(--danger); }
  @keyframes system-alert-in { from { opacity: 0; transform: scale(1.06); } }
  @keyframes system-alert-fade { from { opacity: 0; } }
  @media (prefers-color-scheme: dark) {
    .system-alert {
      --card: #24272c; --title: #f4f5f7; --text: #a9b0ba; --button: #353a41; --pressed: #424850;
      --action: #6cb0ff; --danger: #ff8a80;
    }
  }
  @media (prefers-reduced-motion: reduce) { .system-alert, .system-alert::backdrop { animation: none; } }
`;

/** Draws an alert above the whole page, outside whatever the app draws. Gives the function that closes it. */
export function openAlertDialog({
  title,
  message,
  field,
  buttons,
  onPress,
  onDismiss,
}: AlertDialogProps): () => void {
  const card = create('div', 'system-alert-card');
  const heading = create('h2', '', title);
  const text = create('p', '', message);
  const row = create('div', 'system-alert-buttons');
  const dialog = create('dialog', 'system-alert');

  for (const button of buttons) {
    // The style doubles as the class name. `cancel` and `destructive` have rules of their own
    // above, `default` has none and keeps the look of a plain button.
    const element = create('button', button.style ?? 'default', button.text);
    element.onclick = () => onPress(button);
    row.append(element);
  }
  // A missing or empty message adds no paragraph, since even an empty one would take up its
  // margin.
  card.append(heading, ...(message ? [text] : []), ...(field ? [field] : []), row);
  dialog.append(create('style', '', styles), card);
  dialog.role = 'alertdialog';
  dialog.ariaLabel = title;
  // Lets the dialog itself take the focus from a script, which `dialog.focus()` below depends on,
  // without making it a stop for the Tab key.
  dialog.tabIndex = -1;

  dialog.onclick = event => {
    // A click on the backdrop has the dialog as its target. The dialog has no padding, so a click
    // inside lands on the card or something in it and is ignored here.
    if (event.target === dialog) onDismiss();
  };
  dialog.onkeydown = event => {
    // The screen below has its own use for keys.
    event.stopPropagation();
    if (event.key !== 'Escape') return;
    // The browser would otherwise close the dialog by itself, even where `onDismiss` decides that
    // the alert has to wait for a choice.
    event.preventDefault();
    onDismiss();
  };

  document.body.append(dialog);
  // Has to come after the append, because `showModal` throws for an element that is not in the
  // document.
  dialog.showModal();
  // Otherwise the first button has the focus, and a key meant for the screen below presses it.
  dialog.focus();
  return () => {
    // Closing gives the focus back, removing alone does not.
    dialog.close();
    dialog.remove();
  };
}

function create<Name extends keyof HTMLElementTagNameMap>(
  name: Name,
  className: string,
  text = '',
): HTMLElementTagNameMap[Name] {
  const element = document.createElement(name);
  element.className = className;
  // Set as text and not as HTML, so a title or message with "<" in it appears as written.
  element.textContent = text;
  return element;
}
