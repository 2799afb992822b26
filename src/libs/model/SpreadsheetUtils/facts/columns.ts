import {CONST} from '@/CONST';
import {Str} from '@/common/Str';
import type {ValueOf} from '@/types';

const ROLES = CONST.CSV_IMPORT_COLUMNS;

/** What a column of a sheet fills. */
export type ColumnRole = ValueOf<typeof ROLES>;

/** Titles of columns in small letters and without blanks, by what such a column holds. */
const TITLES: ReadonlyArray<readonly [role: ColumnRole, ...titles: string[]]> = [
    [ROLES.EMAIL, 'email', 'emailaddress', 'emailaddresses', 'e-mail', 'e-mailaddress', 'e-mailaddresses'],
    [ROLES.NAME, 'category', 'categories', 'tag', 'tags', 'project', 'projectcode', 'customer', 'name'],
    [ROLES.GL_CODE, 'glcode', 'gl'],
    [ROLES.SUBMIT_TO, 'submitto', 'submitsto'],
    [ROLES.APPROVE_TO, 'approveto', 'approvesto'],
    [ROLES.CUSTOM_FIELD_2, 'payroll', 'payrollid', 'payrolls', 'payrol', 'customfield2'],
    [ROLES.CUSTOM_FIELD_1, 'userid', 'customfield1'],
    [ROLES.ROLE, 'role'],
    [ROLES.REPORT_THRESHHOLD, 'total', 'threshold', 'reporttotal', 'reporttotalthreshold', 'approvallimit'],
    [ROLES.APPROVE_TO_ALTERNATE, 'alternate', 'alternateapprove', 'alternateapproveto', 'overlimitforwardsto'],
    [ROLES.DESTINATION, 'destination'],
    [ROLES.SUBRATE, 'subrate'],
    [ROLES.AMOUNT, 'amount'],
    [ROLES.CURRENCY, 'currency'],
    [ROLES.RATE_ID, 'rateid'],
    [ROLES.ENABLED, 'enabled', 'enable'],
];

export const normalizeTitle = (header: unknown): string =>
    Str.removeSpaces(
        String(header ?? '')
            .toLowerCase()
            .trim(),
    );

/** What the title of a column says about it. Empty when that is nothing known. */
export function findColumnName(header: unknown): ColumnRole | '' {
    const title = normalizeTitle(header);
    return TITLES.find(([, ...titles]) => titles.includes(title))?.[0] ?? '';
}

/** The first role that several columns have. Any number of them may have none. */
export function findDuplicate(columns: readonly string[]): string | undefined {
    return columns.find((role, index) => !!role && columns.lastIndexOf(role) !== index);
}

function getLetters(column: number): string {
    const last = String.fromCharCode(65 + (column % 26));
    return column < 26 ? last : getLetters(Math.floor(column / 26) - 1) + last;
}

/** As spreadsheets call their columns: A, B, and AA after Z. */
export function generateColumnNames(count: number): string[] {
    return Array.from({length: count}, (_, column) => getLetters(column));
}
