/** Pages of errors have the whole screen to themselves. */
export const PICTURE_SIZE = 120;
