import {CONST} from '@/CONST';
import {usePolicy} from '@/hooks/workspace/usePolicy';
import {useLedgerraCardUkEuSupported} from './useLedgerraCardUkEuSupported';

/** The currency in which the app's own cards of a workspace spend. */
export function useCurrencyForLedgerraCard({policyID}: {policyID: string}): string {
    const policy = usePolicy(policyID);
    const isSupported = useLedgerraCardUkEuSupported(policyID);
    return (isSupported && policy?.outputCurrency) || CONST.CURRENCY.USD;
}
