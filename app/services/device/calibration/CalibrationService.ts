/*
 * Passes calibration calls on to one of two strategies, one for the camera itself and one for the
 * cloud. Every method asks `strategy(state)` anew, so the state handed in with a call decides
 * where that call goes.
 */
import { BaseServiceWithStrategy } from '@/app/services/device/BaseServiceWithStrategy';
import type { RootState } from '@/app/state/RootState';
import type { CalibrationConfig } from '@/app/state/records/CalibrationConfig';
import { DEFAULT_CALIBRATION_QUALITY } from '@/app/state/tables/constants';
import type { CalibrationStrategy } from './CalibrationStrategy';
import { CloudCalibrationStrategy } from './CloudCalibrationStrategy';
import { LocalCalibrationStrategy } from './LocalCalibrationStrategy';

export class CalibrationService extends BaseServiceWithStrategy<CalibrationStrategy> {
  constructor() {
    super('calibration', LocalCalibrationStrategy, CloudCalibrationStrategy);
  }

  async getPointDetection(
    state: RootState,
    installationId: string,
    pointDetectionId: string | null | undefined,
  ) {
    return this.strategy(state).getPointDetection(installationId, pointDetectionId);
  }

  async startKivoCalibration(state: RootState, installationId: string, config: CalibrationConfig) {
    return this.strategy(state).startKivoCalibration(installationId, config);
  }

  /**
   * Both defaults are filled in here, so the strategies get explicit values. With `returnPoints`
   * left true, a camera is asked for the finished points, while the cloud strategy takes no such
   * argument.
   */
  async startPointDetection(
    state: RootState,
    installationId: string,
    quality = DEFAULT_CALIBRATION_QUALITY,
    returnPoints = true,
  ) {
    return this.strategy(state).startPointDetection(installationId, quality, returnPoints);
  }
}
