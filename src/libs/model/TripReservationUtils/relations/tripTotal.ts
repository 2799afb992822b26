import {convertToBackendAmount} from '@/common/currency';
import {getMoneyRequestSpendBreakdown} from '@/libs/model/ReportUtils/relations/totals';
import type {Maybe, Report} from '@/types';

type TripTotal = {totalDisplaySpend: number; currency?: string};

/** What a trip costs. Without a currency it is in that of the report. */
export function getTripTotal(report: Maybe<Report>): TripTotal {
    const payload = report?.tripData?.payload;
    if (!payload) {
        return getMoneyRequestSpendBreakdown(report);
    }
    const {amount = 0, currencyCode} = payload.tripPaymentInfo?.totalFare ?? {};
    return {totalDisplaySpend: convertToBackendAmount(amount), currency: currencyCode};
}
