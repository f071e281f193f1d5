export const setupStatus = {
  ordered: 1,
  delivered: 2,
  initialized: 4,
  camerasConfigured: 8,
  installed: 32,
  positioned: 128,
};

export const fullySetUp = Object.values(setupStatus).reduce((all, bit) => all | bit);
