import {endAccess} from '../records/banks/formerAdmins';
import {Records} from '../records/Records';
import {noteLimits} from '../records/reports/automatic/limits';
import {continueChangedReports} from '../records/reports/automaticSteps';
import {endReading} from '../records/reports/endReading';
import {followNames} from '../records/workspaces/followNames';
import {writeHistory} from '../records/workspaces/history/writeHistory';
import type {Services} from '../Services';
import type {Changes} from '../updates/Changes';
import {endCopiedBooks} from './accounting/disconnect';

/**
 * What follows from changes, whoever has made them: a member, somebody who signs in, or the server by itself. Each step sees what those before it
 * have changed, and may add changes of its own.
 *
 * @param now the time of the change
 */
export function followChanges(services: Services, changes: Changes, recordsOf: (accountID: number) => Records, now: string): void {
    followNames(changes, recordsOf, now);
    writeHistory(changes, recordsOf, now);
    noteLimits(services.store, changes, now);

    // What the server does by itself comes after what it follows from.
    const [records, later] = [new Records(services.store, changes, 0), services.clock.text()];
    continueChangedReports(services, records, changes.changedReports, now, later);
    for (const accountID of endAccess(records, changes.formerAdmins, later)) {
        services.updateLog.forget(accountID);
    }
    endCopiedBooks(records, changes.formerAdmins, later);
    endReading(records, changes.readers);
}
