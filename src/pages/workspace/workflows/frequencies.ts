import {CONST} from '@/CONST';
import type {LocaleContextValue} from '@/hooks/look/useLocalize';
import type {Translate} from '@/languages';
import type {AutoReportingFrequency, Policy} from '@/types';

const {AUTO_REPORTING_FREQUENCIES: FREQUENCIES, AUTO_REPORTING_OFFSET} = CONST.POLICY;

/** How often reports are submitted, in the order in which people choose. */
export function getAutoReportingFrequencyDisplayNames(translate: Translate): Record<AutoReportingFrequency, string> {
    return {
        [FREQUENCIES.MONTHLY]: translate('workflowsPage.frequencies.monthly'),
        [FREQUENCIES.IMMEDIATE]: translate('workflowsPage.frequencies.daily'),
        [FREQUENCIES.WEEKLY]: translate('workflowsPage.frequencies.weekly'),
        [FREQUENCIES.SEMI_MONTHLY]: translate('workflowsPage.frequencies.twiceAMonth'),
        [FREQUENCIES.TRIP]: translate('workflowsPage.frequencies.byTrip'),
        [FREQUENCIES.INSTANT]: translate('workflowsPage.frequencies.instant'),
        [FREQUENCIES.MANUAL]: translate('workflowsPage.frequencies.manually'),
    };
}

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
