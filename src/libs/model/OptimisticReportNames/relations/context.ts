import {CONST} from '@/CONST';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {Korund} from '@/korund';
import {Permissions} from '@/libs/records/Permissions';
import type {BetaConfiguration} from '@/types';

const {COLLECTION} = KORUNDKEYS;

/** What titles are made of. A title worked out from half of it would replace the right one. */
const SOURCES = [COLLECTION.REPORT, COLLECTION.POLICY, COLLECTION.REPORT_NAME_VALUE_PAIRS, COLLECTION.TRANSACTION];

export type UpdateContext = {
    betas: readonly string[] | undefined;
    betaConfiguration: BetaConfiguration | undefined;
    isOffline: boolean;
    /** False in the first moments of the app, while the records still come from disk. */
    hasRecords: boolean;
};

export function getUpdateContext(): UpdateContext {
    const network = Korund.get(KORUNDKEYS.NETWORK);
    return {
        betas: Korund.get(KORUNDKEYS.BETAS),
        betaConfiguration: Korund.get(KORUNDKEYS.BETA_CONFIGURATION),
        isOffline: !!network?.isOffline || !!network?.shouldForceOffline,
        hasRecords: SOURCES.every((key) => Korund.isLoaded(key)),
    };
}

export function canUseCustomReportNames({betas, betaConfiguration}: UpdateContext = getUpdateContext()): boolean {
    return Permissions.isBetaEnabled(CONST.BETAS.CUSTOM_REPORT_NAMES, betas, betaConfiguration);
}
