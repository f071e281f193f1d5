import { HttpResponse } from 'msw';

/** Thrown by a rule or an answer that turns a request down. */
export class Refusal extends Error {
  constructor(
    readonly status: number,
    reason: string,
  ) {
    super(reason);
  }
}

export function refuse(status: number, reason: string) {
  return HttpResponse.json({ status: 'Error', errorCode: status, reason, message: reason }, { status });
}
