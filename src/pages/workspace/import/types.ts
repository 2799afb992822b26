import type {PlainTranslationKey, Translate} from '@/languages';
import type {ColumnRole, Sheet} from '@/libs/model/SpreadsheetUtils';
import type {Policy} from '@/types';

export type ColumnOption = {
    role: ColumnRole;
    text: PlainTranslationKey;
    /** There is no import without such a column. */
    isRequired?: boolean;
    /** No cell of it may be empty. */
    mustBeFilled?: boolean;
    /** Not offered to a workspace whose plan doesn't have it. */
    isOfUpperPlan?: boolean;
};

export type SheetFault = {message: string; columns: readonly ColumnRole[]};

/** Of a page in the workspace, or above an expense. */
export type ImportRoute = {name?: string; params: {policyID: string; backTo?: string}};

/** What is particular to one kind of list that comes from a spreadsheet. */
export type ImportKind = {
    testID: string;
    title: PlainTranslationKey;
    /** Tells how such a file should look. */
    articleLink: string;
    /** In the order of the picker. */
    options: readonly ColumnOption[];
    /** A message about several columns with one role calls it by its name in the store. */
    callsRolesByValue?: boolean;
    findFault?: (sheet: Sheet, translate: Translate) => SheetFault | undefined;
    /** Sends the rows. When something has to happen first, it sends nothing and gives the way there. */
    send: (sheet: Sheet, policy: Policy) => string | undefined;
    /** Where the list is. */
    getListRoute: (route: ImportRoute) => string;
    /** Where a file is chosen. */
    getStartRoute: (route: ImportRoute) => string;
};
