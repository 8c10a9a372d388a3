/** Returns this number of random hexadecimal digits from the system's secure source, in lower case. */
export type RandomHex = (digits: number) => string;
