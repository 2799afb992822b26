/** After this a copied secret is taken out of the clipboard again. */
export const SECRET_KEPT_MS = 60_000;
