import type {Maybe, Policy} from '@/types';
import {FORMULA_PART_TYPES, parse} from './syntax';

/** What a formula reads of the workspace, and where it is stored. */
const FIELDS_OF_POLICY: ReadonlyArray<readonly [path: RegExp, ...fields: Array<keyof Policy>]> = [
    [/^(policy|workspace)name/i, 'name'],
    [/^submit:(from|to):(userid|payrollid|customfield)/i, 'employeeList'],
    [/^autoreporting:/i, 'autoReportingFrequency', 'autoReportingOffset'],
];

const readPaths = (formula: Maybe<string>): string[] =>
    parse(formula).flatMap(({type, fieldPath}) => (type === FORMULA_PART_TYPES.REPORT ? fieldPath.join(':') : []));

/** Whether titles of this formula follow a change of the workspace. Most settings have no part in them, and a workspace may have many reports. */
export function readsChangeOfPolicy(formula: Maybe<string>, isChanged: (field: keyof Policy) => boolean): boolean {
    const paths = readPaths(formula);
    return FIELDS_OF_POLICY.some(([path, ...fields]) => paths.some((read) => path.test(read)) && fields.some(isChanged));
}

/** Whether titles of this formula hold the name of who submits or approves. */
export function readsPeople(formula: Maybe<string>): boolean {
    return readPaths(formula).some((path) => /^submit:(from|to):/i.test(path));
}
