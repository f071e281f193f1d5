/** For texts in a row. Without a least width browsers let long words stick out, which phones never do. */
export const wrapping = { flexShrink: 1, minWidth: 0 } as const;
