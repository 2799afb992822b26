/** The ID of a record in a collection. Without one it names a record that never is, since a key without an ID is that of the whole collection. */
export function toMemberID(id: string | undefined): string {
    return id || '-1';
}
