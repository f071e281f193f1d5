export type Os = {
  readonly name: 'android' | 'ios';
  /** The version for servers: '18.5' on iOS, the API level on Android ('34'). */
  readonly version: string;
  /** The version that people know: '18.5' on iOS, '14' on Android. */
  readonly release: string;
  /** 0 on iOS. */
  readonly apiLevel: number;
  readonly maker: string;
  /** The name on the box: 'iPhone 15', 'Pixel 8'. */
  readonly model: string;
  /** The maker's identifier of the model: 'iPhone15,4', 'shiba'. */
  readonly modelId: string;
};
