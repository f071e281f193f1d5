/** The `installationModelId` of each camera model. */

export const MA1_INSTALLATION_MODEL_ID = '5cb62b18ba2c811fd3c487a2';
export const MA2_INSTALLATION_MODEL_ID = '5cb62b18ba2c811fd3c487a4';
export const MB1_INSTALLATION_MODEL_ID = '5cb7490d0f33970001528f0d';
export const MB2_INSTALLATION_MODEL_ID = '5ed8f708b5b04962d1740adb';
export const MC1_INSTALLATION_MODEL_ID = '5e8f758f1bfd9b707b2dc041';
/** New units of this model have a battery of limited capacity. */
export const MD2_INSTALLATION_MODEL_ID = '62cef82878b2c17a3835c438';
