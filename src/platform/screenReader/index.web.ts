/** A page cannot find out whether it is being read aloud. */
export const screenReaderStatus = {subscribe: () => () => {}, isActive: () => false};
