/** How a touchable looks while a finger is on it. */
export const ACTIVE_OPACITY = 0.6;
