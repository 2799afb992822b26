/*
 * Keeps the tracing service's tags and context in step with the store. Three of the four
 * subscriptions each fill one module variable and then call `sendPoliciesContext`, which sends
 * nothing until all three values are there. They may therefore arrive in any order, and a later
 * change sends the context again. The fourth sets the cohort tag by itself.
 */
import {CONST} from '@/CONST';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {type Collection, Korund} from '@/korund';
import {getActivePolicies} from '@/libs/model/PolicyUtils';
import {setContext, setTag} from '@/platform/errorTracing';
import type {Policy} from '@/types';

let activePolicyID: string | undefined;
let email: string | undefined;
let policies: Collection<Policy> | undefined;

function sendPoliciesContext(): void {
    if (!activePolicyID || !email || !policies) {
        return;
    }
    // The email serves to pick the active workspaces and is not sent; of the workspaces only the
    // ids go out.
    const activePolicies = getActivePolicies(policies, email).map(({id}) => id);
    setTag(CONST.TELEMETRY.TAG_ACTIVE_POLICY, activePolicyID);
    setContext(CONST.TELEMETRY.CONTEXT_POLICIES, {activePolicyID, activePolicies});
}

/** Tells the tracing service in which workspaces an error happens. */
export function startTelemetryContext(): void {
    Korund.connectWithoutView({
        key: KORUNDKEYS.NVP_ACTIVE_POLICY_ID,
        callback: (value) => {
            if (value) {
                activePolicyID = value;
                sendPoliciesContext();
            }
        },
    });
    Korund.connectWithoutView({
        key: KORUNDKEYS.SESSION,
        callback: (session) => {
            if (session?.email) {
                email = session.email;
                sendPoliciesContext();
            }
        },
    });
    Korund.connectWithoutView({
        key: KORUNDKEYS.COLLECTION.POLICY,
        waitForCollectionCallback: true,
        callback: (value) => {
            // Stored even when `undefined`, which holds back further sending until a collection
            // comes.
            policies = value;
            sendPoliciesContext();
        },
    });
    Korund.connectWithoutView({
        key: KORUNDKEYS.NVP_TRY_NUVO,
        callback: (value) => {
            const cohort = value?.nudgeMigration?.cohort;
            if (cohort) {
                setTag(CONST.TELEMETRY.TAG_NUDGE_MIGRATION_COHORT, cohort);
            }
        },
    });
}
