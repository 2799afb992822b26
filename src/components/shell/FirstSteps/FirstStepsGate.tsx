/*
 * Loads and mounts the code for first steps only when the stored records show that something may
 * be due.
 */
import {CONFIG} from '@/CONFIG';
import {createLateModule, useLateModule} from '@/hooks/react/useLateModule';
import {useComputed} from '@/hooks/store/useComputed';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {Korund} from '@/korund';
import {isOnboardingDone} from '@/libs/model/UserUtils/facts/onboarding';

const firstSteps = createLateModule(() => import('./FirstSteps'));

/** Most people have been through all of it, and need none of its code. */
function isAnythingDue(): boolean {
    // The rest pattern strips what isn't a task, so the remaining keys are task types. A choice
    // with one task report ID gives one key and loads the code, while a choice with only a company
    // size gives none.
    const {choice, inviteType: _, isInviteOnboardingComplete: __, companySize: ___, ...tasks} = Korund.get(KORUNDKEYS.NVP_INTRO_SELECTED) ?? {};
    return (
        CONFIG.IS_HYBRID_APP ||
        !isOnboardingDone(Korund.get(KORUNDKEYS.NVP_ONBOARDING)) ||
        !!Korund.get(KORUNDKEYS.ACCOUNT)?.needsTwoFactorAuthSetup ||
        !!Korund.get(KORUNDKEYS.NVP_TRY_NUVO)?.nudgeMigration?.timestamp ||
        (!!choice && Object.keys(tasks).length > 0)
    );
}

/** Leads somebody new through their first steps. */
export function FirstStepsGate() {
    const isNeeded = useComputed(isAnythingDue, []);
    const loaded = useLateModule(firstSteps, isNeeded);
    return loaded ? <loaded.FirstSteps /> : null;
}
