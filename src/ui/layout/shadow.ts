/** A value for `boxShadow`, which looks the same on all platforms. */
export const softShadow = '0 1px 5px rgba(0,0,0,0.18)';
