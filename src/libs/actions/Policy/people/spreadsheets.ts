import {WRITE_COMMANDS} from '@/COMMANDS';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {Korund} from '@/korund';
import {downloadCSV} from '@/libs/actions/ExpenseReport/exports';
import {updateImportSpreadsheetData} from '@/libs/actions/Policy/coding/importResult';
import {write} from '@/libs/network/API';
import {getPolicy} from '@/libs/records/policies';
import type {ImportedSpreadsheet, PolicyEmployee} from '@/types';

/** One line of the sheet. */
export type ImportedMember = Pick<PolicyEmployee, 'forwardsTo' | 'submitsTo'> & {email: string; role?: string};

/** Keeps the people of a sheet until their roles have been chosen. */
export function setImportedSpreadsheetMemberData(members: NonNullable<ImportedSpreadsheet['importedSpreadsheetMemberData']>): void {
    Korund.merge(KORUNDKEYS.IMPORTED_SPREADSHEET, {importedSpreadsheetMemberData: members});
}

/** Adds the people of a sheet to a workspace, and changes those who are there already. */
export function importPolicyMembers(policyID: string, members: readonly ImportedMember[]): void {
    const employeeList = getPolicy(policyID)?.employeeList ?? {};
    const known = members.filter(({email}) => employeeList[email]);
    // What a line leaves empty stays as it is
    const updated = known.filter(({email, ...line}) =>
        (['role', 'submitsTo', 'forwardsTo'] as const).some((field) => !!line[field] && line[field] !== employeeList[email]?.[field]),
    );
    const employees = members.map(({email, role, submitsTo, forwardsTo}) => ({email, role, submitsTo, forwardsTo}));
    const counts = {added: members.length - known.length, updated: updated.length};
    const lists = updateImportSpreadsheetData('spreadsheet.importMembersSuccessfulDescription', counts);
    write(WRITE_COMMANDS.IMPORT_MEMBERS_SPREADSHEET, {policyID, employees: JSON.stringify(employees)}, lists);
}

/** Downloads at once, past the queue. Not for a device that is offline. */
export function downloadMembersCSV(policyID: string, onDownloadFailed: () => void, translate: Parameters<typeof downloadCSV>[3]): void {
    downloadCSV(WRITE_COMMANDS.EXPORT_MEMBERS_CSV, {policyID}, onDownloadFailed, translate, 'Members.csv');
}
