const statusByKind = {
  BadRequestError: 400,
  RequestTimeoutError: 408,
  UnprocessableEntityError: 422,
} as const;

/** The message by which a network failure at once is told from every other bad request. */
export const localNetworkUnreachable = 'Local network is unreachable';

/** Why a request failed. Its `name` is the kind. */
export class HttpError extends Error {
  override readonly name: keyof typeof statusByKind;
  /** Stands for the kind: also a server's 500 is a 400 here. */
  readonly status: number;

  constructor(
    kind: keyof typeof statusByKind,
    message: string,
    /** What a server answered, if one did. */
    readonly replyStatus?: number,
  ) {
    super(message);
    this.name = kind;
    this.status = statusByKind[kind];
  }
}
