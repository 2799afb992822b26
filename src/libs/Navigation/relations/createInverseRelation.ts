type Relation = Readonly<Record<string, string | readonly string[]>>;

/** Maps each name on the right to the key on whose right it stands. When it stands there twice, the later key wins. */
export function createInverseRelation<const Table extends Relation>(table: Table): Readonly<Partial<Record<string, keyof Table & string>>> {
    const inverse: Partial<Record<string, keyof Table & string>> = {};
    for (const key of Object.keys(table)) {
        const names = table[key] ?? [];
        for (const name of typeof names === 'string' ? [names] : names) {
            inverse[name] = key;
        }
    }
    return inverse;
}
