// Only browsers have something to mend.
export {};
