import { os } from '@/platform/os';
import { random } from '@/platform/random';

/** Data together with the address of the schema that describes it. */
export type SelfDescribing = { schema: string; data: Record<string, unknown> };

const sessionTimeoutMs = 1800 * 1000;
const schemas = 'iglu:com.snowplowanalytics.snowplow';

/** Sends events to an analytics collector, each with the phone and the session it happened in. */
export function createTracker({
  namespace,
  appId,
  collector,
}: {
  namespace: string;
  appId: string;
  collector: string;
}) {
  // Nothing is stored on the phone, so every run counts as a new person.
  const userId = random.randomUuid();
  let session = { id: '', previousId: null as string | null, index: 0, lastEventAt: 0 };

  function currentSession(now: number) {
    const isOver = now - session.lastEventAt > sessionTimeoutMs;
    session = isOver
      ? {
          id: random.randomUuid(),
          previousId: session.id || null,
          index: session.index + 1,
          lastEventAt: now,
        }
      : { ...session, lastEventAt: now };
    return session;
  }

  return {
    async trackSelfDescribingEvent(event: SelfDescribing, contexts: SelfDescribing[] = []) {
      const now = Date.now();
      const { id, previousId, index } = currentSession(now);
      const allContexts: SelfDescribing[] = [
        ...contexts,
        {
          schema: `${schemas}/client_session/jsonschema/1-0-1`,
          data: {
            userId,
            sessionId: id,
            previousSessionId: previousId,
            sessionIndex: index,
            storageMechanism: 'LOCAL_STORAGE',
          },
        },
        {
          schema: `${schemas}/mobile_context/jsonschema/1-0-0`,
          data: {
            osType: os.name,
            osVersion: os.release,
            deviceManufacturer: os.maker,
            deviceModel: os.model,
          },
        },
      ];
      const payload = {
        e: 'ue',
        eid: random.randomUuid(),
        dtm: String(now),
        p: 'mob',
        tna: namespace,
        aid: appId,
        ue_pr: JSON.stringify({ schema: `${schemas}/unstruct_event/jsonschema/1-0-0`, data: event }),
        co: JSON.stringify({ schema: `${schemas}/contexts/jsonschema/1-0-0`, data: allContexts }),
      };
      const request = fetch(`${collector}/com.snowplowanalytics.snowplow/tp2`, {
        method: 'POST',
        headers: { 'Content-Type': 'application/json' },
        body: JSON.stringify({ schema: `${schemas}/payload_data/jsonschema/1-0-4`, data: [payload] }),
      });
      // Without a network the event is lost, and nobody needs to know.
      await request.catch(() => {});
    },
  };
}
