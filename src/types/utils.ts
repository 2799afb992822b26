/** Union of the values of a table: `ValueOf<typeof CONST.REPORT.TYPE>`. */
export type ValueOf<Table, Key extends keyof Table = keyof Table> = Table[Key];

/** The values of a table with groups in it. */
export type NestedValueOf<Table> = {
    [Key in keyof Table]: Table[Key] extends object ? NestedValueOf<Table[Key]> : Table[Key];
}[keyof Table];

/** A record that may not have arrived, or may be gone. */
export type Maybe<Value> = Value | null | undefined;
