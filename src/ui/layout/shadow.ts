/** For `boxShadow`, the same on every system. */
export const softShadow = '0 1px 5px rgba(0,0,0,0.18)';
