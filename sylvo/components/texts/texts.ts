/** The English texts, in the form of the app's text tables. */
export const sylvoTexts = {
  cardGroup: {
    moreCards: 'More {{groupName}}',
    fewerCards: 'Fewer {{groupName}}',
    card: 'card',
    cards: 'cards',
    numberOfCards: { one: '1 card', other: '{{count}} cards' },
    cardsWithNoData: {
      one: '1 card with no data',
      other: '{{count}} cards with no data',
      zero: 'No cards with no data',
    },
  },
};

/** What a screen reader says of controls that show no text. */
export const controlTexts = {
  clear: 'Clear',
  dismiss: 'Dismiss',
  dismissAlert: 'Dismiss the alert',
  loading: 'Loading',
  search: 'Search',
};

type ControlText = keyof typeof controlTexts;
type CardGroupText = keyof typeof sylvoTexts.cardGroup;
type TextValues = { count?: number; groupName?: string };
type TextLookup = (
  key: `sylvo.cardGroup.${CardGroupText}` | `controls.${ControlText}`,
  values: TextValues,
) => string;

let appLookup: TextLookup | undefined;

/** For the app's start: the design system then speaks the app's language. Until then it speaks English. */
export function setTextLookup(lookup: TextLookup): void {
  appLookup = lookup;
}

export function controlText(name: ControlText): string {
  return appLookup ? appLookup(`controls.${name}`, {}) : controlTexts[name];
}

export function cardGroupText(name: CardGroupText, values: TextValues): string {
  return appLookup ? appLookup(`sylvo.cardGroup.${name}`, values) : inEnglish(name, values);
}

function inEnglish(name: CardGroupText, { count, groupName = '' }: TextValues): string {
  const text: string | { one: string; other: string; zero?: string } = sylvoTexts.cardGroup[name];
  const form =
    typeof text === 'string' ? text : (count === 0 && text.zero) || (count === 1 ? text.one : text.other);
  return form.replace('{{count}}', String(count)).replace('{{groupName}}', () => groupName);
}
