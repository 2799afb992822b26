import {use, useMemo} from 'react';
import {type Beta, Permissions} from '@/libs/records/Permissions';
import {BetaConfigurationContext} from './useBetaConfiguration';
import {BetasContext} from './useBetas';

export type PermissionsRecord = {
    isBetaEnabled: (beta: Beta) => boolean;
    canUseLinkPreviews: boolean;
    canUseTrackFlows: boolean;
};

/** Which features the signed-in person has. */
export function usePermissions(): PermissionsRecord {
    const betas = use(BetasContext);
    const configuration = use(BetaConfigurationContext);
    return useMemo(
        () => ({
            isBetaEnabled: (beta) => Permissions.isBetaEnabled(beta, betas, configuration),
            canUseLinkPreviews: Permissions.canUseLinkPreviews(),
            canUseTrackFlows: Permissions.canUseTrackFlows(),
        }),
        [betas, configuration],
    );
}
