/** One problem that a camera's status reports. */
export type StatusCode = {
  statusCode: number;
  type: StatusCodeType;
  description: string;
  helpText?: string | null;
};

export enum StatusCodeType {
  Unknown = 0,
  Warning = 1,
  Error = 2,
}
