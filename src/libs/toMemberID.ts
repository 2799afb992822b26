/** An ID that is there, and nothing for an empty one. */
export function getNonEmptyStringKorundID(id: string | null | undefined): string | undefined {
    return id || undefined;
}

/** The ID of a record in a collection. Without one it names a record that never is, since a key without an ID is that of the whole collection. */
export function toMemberID(id: string | undefined): string {
    return getNonEmptyStringKorundID(id) ?? '-1';
}
