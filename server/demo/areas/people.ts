import {KORUNDKEYS} from '@/KORUNDKEYS';
import {memberKey} from '@/korund/types';
import type {DemoArea} from '../stage';

/** What the studio notes about its people: their number there, and the one in the payroll. */
export const addPeople: DemoArea = ({records, studio, people: {maya, tomas, priya}}) => {
    const numbers = [maya, tomas, priya].map(({login}, index) => [login, {employeeUserID: `LS-${index + 1}`, employeePayrollID: String(7101 + index)}]);
    records.merge(memberKey(KORUNDKEYS.COLLECTION.POLICY, studio.id), {employeeList: Object.fromEntries(numbers)});
};
