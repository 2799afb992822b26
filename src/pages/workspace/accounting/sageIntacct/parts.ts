import {CONST} from '@/CONST';
import type {SageIntacctData} from '@/types';
import type {ConnectionPage} from '../kinds';

export const INTACCT = CONST.POLICY.CONNECTIONS.NAME.SAGE_INTACCT;

export type Page = ConnectionPage<typeof INTACCT>;

type Vendors = SageIntacctData['vendors'];

/** The name of a vendor. One that the list no longer has shows its ID. */
export const getDefaultVendorName = (vendorID: string | undefined, vendors: Vendors) => vendors?.find(({id}) => id === vendorID)?.value ?? vendorID;

/** On expense reports what an expense doesn't name comes from the employee. */
export const areExpenseReports = ({config}: Pick<Page, 'config'>) =>
    config.export?.reimbursable === CONST.SAGE_INTACCT_REIMBURSABLE_EXPENSE_TYPE.EXPENSE_REPORT;
