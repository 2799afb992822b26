import {WRITE_COMMANDS} from '@/COMMANDS';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {Korund, mergeUpdate} from '@/korund';
import {downloadCSV} from '@/libs/actions/ExpenseReport/exports';
import {write} from '@/libs/network/API';
import {getPolicy} from '@/libs/records/policies';
import type {ImportedSpreadsheet, PolicyEmployee} from '@/types';

/** One line of the sheet. */
export type ImportedMember = Pick<PolicyEmployee, 'forwardsTo' | 'role' | 'submitsTo'> & {email: string};

/** How the import ended, for the dialog at its end. */
function updateImportSpreadsheetData(added: number, updated: number) {
    const open = (importFinalModal: ImportedSpreadsheet['importFinalModal']) => [
        mergeUpdate(KORUNDKEYS.IMPORTED_SPREADSHEET, {shouldFinalModalBeOpened: true, importFinalModal}),
    ];
    return {
        successData: open({
            titleKey: 'spreadsheet.importSuccessfulTitle',
            promptKey: 'spreadsheet.importMembersSuccessfulDescription',
            promptKeyParams: {added, updated},
        }),
        failureData: open({titleKey: 'spreadsheet.importFailedTitle', promptKey: 'spreadsheet.importFailedDescription'}),
    };
}

/** Keeps the people of a sheet until their roles have been chosen. */
export function setImportedSpreadsheetMemberData(members: NonNullable<ImportedSpreadsheet['importedSpreadsheetMemberData']>): void {
    Korund.merge(KORUNDKEYS.IMPORTED_SPREADSHEET, {importedSpreadsheetMemberData: members});
}

/** Adds the people of a sheet to a workspace, and changes those who are there already. */
export function importPolicyMembers(policyID: string, members: readonly ImportedMember[]): void {
    const employeeList = getPolicy(policyID)?.employeeList ?? {};
    const known = members.filter(({email}) => employeeList[email]);
    const updated = known.filter(({email, role, submitsTo = '', forwardsTo = ''}) => {
        const member = employeeList[email];
        return member?.role !== role || (member?.submitsTo ?? '') !== submitsTo || (member?.forwardsTo ?? '') !== forwardsTo;
    });
    const employees = members.map(({email, role, submitsTo, forwardsTo}) => ({email, role, submitsTo, forwardsTo}));
    const lists = updateImportSpreadsheetData(members.length - known.length, updated.length);
    write(WRITE_COMMANDS.IMPORT_MEMBERS_SPREADSHEET, {policyID, employees: JSON.stringify(employees)}, lists);
}

/** Downloads at once, past the queue. Not for a device that is offline. */
export function downloadMembersCSV(policyID: string, onDownloadFailed: () => void, translate: Parameters<typeof downloadCSV>[3]): void {
    downloadCSV(WRITE_COMMANDS.EXPORT_MEMBERS_CSV, {policyID}, onDownloadFailed, translate, 'Members.csv');
}
