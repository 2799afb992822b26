export type FileRecord = {uri?: string; source?: string; name?: string; type?: string};

/** A file as a record that can be stored. `origin` is the address by which the rest of the app knows it. */
export type KeptFile = {source: string; uri: string; name: string; type: string; origin?: string};
