import {CONST} from '@/CONST';
import type {BetaConfiguration} from '@/types';

type Beta = (typeof CONST.BETAS)[keyof typeof CONST.BETAS];

/** Which features somebody has. Components ask `usePermissions`. */
export const Permissions = {
    canUseLinkPreviews: (): boolean => false,

    canUseTrackFlows: (): boolean => false,

    /** Somebody with all betas still needs those by name that the configuration keeps apart. */
    isBetaEnabled(beta: Beta, betas: readonly string[] | null | undefined, configuration?: BetaConfiguration | null): boolean {
        if (betas?.includes(beta)) {
            return true;
        }
        const isKeptApart = configuration?.explicitOnly?.includes(beta) || configuration?.exclusion?.includes(beta);
        return !!betas?.includes(CONST.BETAS.ALL) && !isKeptApart;
    },
} as const;

export type {Beta};
