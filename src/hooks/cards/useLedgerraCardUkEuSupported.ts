import {CONST} from '@/CONST';
import {usePermissions} from '@/hooks/account/usePermissions';
import {usePolicy} from '@/hooks/workspace/usePolicy';
import {isCurrencySupportedForECards} from '@/libs/model/CardUtils';

/** Whether a workspace can have the cards of the United Kingdom and the European Union. */
export function useLedgerraCardUkEuSupported(policyID: string): boolean {
    const policy = usePolicy(policyID);
    const {isBetaEnabled} = usePermissions();
    return isCurrencySupportedForECards(policy?.outputCurrency) && isBetaEnabled(CONST.BETAS.LEDGERRA_CARD_EU_UK);
}
