/** Phones do not tell an app which control the hardware keyboard is on. */
export const focusedElementRole = {subscribe: (_listener: () => void) => () => {}, get: (): string | undefined => undefined};
