// What this measurement uses of the libraries that it compares with. The app's type check runs without them.
declare module 'tinybase' {
    type Cell = string | number | boolean;
    type Row = Record<string, Cell>;
    type Table = Record<string, Row>;
    export type Store = {
        setTables: (tables: Record<string, Table>) => Store;
        setRow: (tableId: string, rowId: string, row: Row) => Store;
        setPartialRow: (tableId: string, rowId: string, row: Row) => Store;
        getRow: (tableId: string, rowId: string) => Row;
        getCell: (tableId: string, rowId: string, cellId: string) => Cell | undefined;
        getTable: (tableId: string) => Table;
        transaction: (work: () => void) => void;
        addRowListener: (tableId: string, rowId: string | null, listener: (store: Store, tableId: string, rowId: string) => void) => string;
        addTableListener: (tableId: string, listener: (store: Store, tableId: string) => void) => string;
    };
    export function createStore(): Store;
}

declare module '@legendapp/state' {
    type Change = {path: string[]; valueAtPath: unknown};
    export type Observable<Value> = {
        get: () => Value;
        peek: () => Value;
        set: (value: Value) => void;
        assign: (value: Partial<Value>) => void;
        onChange: (listener: (event: {value: Value; changes: Change[]}) => void) => () => void;
    } & {readonly [Field in keyof Value]: Observable<Value[Field]>};
    export function observable<Value>(value: Value): Observable<Value>;
    export function mergeIntoObservable<Target>(target: Target, ...sources: unknown[]): Target;
    export function batch(work: () => void): void;
}
