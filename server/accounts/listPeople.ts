import type {PersonalDetails} from '@/types';
import type {Services} from '../Services';

/** Who can sign in. The first few are enough: they are the demo's. */
export function listPeople({database, store}: Pick<Services, 'database' | 'store'>): PersonalDetails[] {
    const rows = database.all<{accountID: number}>('SELECT accountID FROM accounts WHERE isJoined = 1 AND isClosed = 0 ORDER BY accountID LIMIT 8');
    return store.listDetails(rows.map(({accountID}) => accountID));
}
