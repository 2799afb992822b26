/** A browser gives the travel site a window of its own. */
export const shouldOpenVoyaroLinkWeb = () => true;
