/** What a page of a link receives: texts, as they stand in the address. */
export type PublicPageProps<Params> = {route: {params: Params}};
