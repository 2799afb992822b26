import type {KorundKey} from '@/korund/types';
import type {Policy} from '@/types';
import type {RecordStore} from '../RecordStore';

/** What the server remembers of a workspace's accounting connection beside the connection itself. */
export type BooksNotes = {
    /** What was finished earlier may be in the books already. */
    connectedAt?: string;
    /** The system lets nobody in until somebody signs in there again. */
    isLockedOut?: boolean;
    /** The workspace's own taxes, for as long as it takes those of the system. */
    ownTaxes?: Pick<Policy, 'tax' | 'taxRates'>;
};

/** No device has a record under these keys. */
const keyOf = (policyID: string) => `booksNotes_${policyID}` as KorundKey<BooksNotes>;

export const readBooksNotes = (store: RecordStore, policyID: string): BooksNotes | undefined => store.get(keyOf(policyID));

export const noteOfBooks = (store: RecordStore, policyID: string, change: BooksNotes): void =>
    store.set(keyOf(policyID), {...readBooksNotes(store, policyID), ...change});

export const forgetBooksNotes = (store: RecordStore, policyID: string): void => store.set(keyOf(policyID), undefined);
