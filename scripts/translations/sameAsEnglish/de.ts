export const SAME_AS_ENGLISH: readonly string[] = [];
