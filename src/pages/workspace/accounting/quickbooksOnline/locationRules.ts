import {CONST} from '@/CONST';
import type {QBOConfig} from '@/types';

/** Locations can stand on single expenses only in journal entries and credit card entries. */
export function shouldShowLocationsLineItemsRestriction(config: QBOConfig | undefined): boolean {
    return !(
        config?.reimbursableExpensesExportDestination === CONST.QUICKBOOKS_REIMBURSABLE_ACCOUNT_TYPE.JOURNAL_ENTRY &&
        config.nonReimbursableExpensesExportDestination === CONST.QUICKBOOKS_NON_REIMBURSABLE_ACCOUNT_TYPE.CREDIT_CARD
    );
}

/** Whether the stored choice breaks that rule. */
export function shouldSwitchLocationsToReportFields(config: QBOConfig | undefined): boolean {
    return config?.syncLocations === CONST.INTEGRATION_ENTITY_MAP_TYPES.TAG && shouldShowLocationsLineItemsRestriction(config);
}
