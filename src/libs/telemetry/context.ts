/*
 * Collects the active policy ID, the session and the policies from separate store subscriptions in
 * module variables, and passes them on to error tracing. The callbacks can come in any order: each
 * keeps its part and calls the same sender, which does nothing until all three parts are there.
 * The migration cohort depends on none of them and is tagged on its own.
 */
import {CONST} from '@/CONST';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {Korund} from '@/korund';
import {setContext, setTag} from '@/platform/errorTracing';
import type {Policy} from '@/types';

let activePolicyID: string | undefined;
let hasSession = false;
let policies: Readonly<Record<string, Policy | undefined>> | undefined;

const isActive = (policy: Policy | undefined) => !!policy?.id && policy.pendingAction !== CONST.RED_BRICK_ROAD_PENDING_ACTION.DELETE;

function sendPoliciesContext(): void {
    if (!activePolicyID || !hasSession || !policies) {
        return;
    }
    // Filters and maps in one pass: a policy without an ID or with a pending deletion adds an
    // empty array, which flatMap drops.
    const activePolicies = Object.values(policies).flatMap((policy) => (isActive(policy) ? [policy?.id] : []));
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
                hasSession = true;
                sendPoliciesContext();
            }
        },
    });
    Korund.connectWithoutView({
        key: KORUNDKEYS.COLLECTION.POLICY,
        waitForCollectionCallback: true,
        // Replaces the former collection, so a policy missing from the new one also leaves the
        // context.
        callback: (value) => {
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
