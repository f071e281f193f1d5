import type { PublishEvent } from '@/app/state/records/PublishEvent';
import { getStartDate } from '@/app/state/rules/publishEvents';
import { getPrettyDate } from '@/app/state/rules/publishEventTexts';

/** The recordings of one day of the phone's calendar. */
export type DaySection = {
  /** Keeps the rows of a day when another day appears above it. */
  key: string;
  title: string;
  data: PublishEvent[];
};

/** The recordings in the order of their starts, by days; null while they aren't loaded. */
export function getOrderedPublishEventData(
  publishEvents: readonly PublishEvent[] | null | undefined,
  sortDescending = false,
): DaySection[] | null {
  if (!publishEvents) return null;
  const starts = publishEvents.map(publishEvent => ({ publishEvent, start: getStartDate(publishEvent) }));
  const direction = sortDescending ? -1 : 1;
  starts.sort((a, b) => direction * (a.start.getTime() - b.start.getTime()));

  const sections: DaySection[] = [];
  for (const { publishEvent, start } of starts) {
    const key = start.toDateString();
    const latest = sections.at(-1);
    if (latest?.key === key) latest.data.push(publishEvent);
    else sections.push({ key, title: getPrettyDate(start), data: [publishEvent] });
  }
  return sections;
}
