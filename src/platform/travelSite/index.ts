/** A phone shows the travel site inside the app. */
export const shouldOpenVoyaroLinkWeb = () => false;
