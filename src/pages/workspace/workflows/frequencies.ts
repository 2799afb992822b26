import {CONST} from '@/CONST';
import type {LocaleContextValue} from '@/hooks/look/useLocalize';
import type {Policy} from '@/types';

const {AUTO_REPORTING_OFFSET} = CONST.POLICY;

/** The day of the month on which reports are submitted: "15th", or one of its last. */
export function describeMonthlyDay(
    offset: Policy['autoReportingOffset'],
    {translate, toLocaleOrdinal}: Pick<LocaleContextValue, 'toLocaleOrdinal' | 'translate'>,
): string {
    switch (offset) {
        case AUTO_REPORTING_OFFSET.LAST_DAY_OF_MONTH:
            return translate('workflowsPage.frequencies.lastDayOfMonth');
        case AUTO_REPORTING_OFFSET.LAST_BUSINESS_DAY_OF_MONTH:
            return translate('workflowsPage.frequencies.lastBusinessDayOfMonth');
        default:
            return toLocaleOrdinal(Number.parseInt(String(offset), 10) || 1);
    }
}
