/*
 * Turns numeric report IDs in the two chat fields of stored policies into strings. It reads the
 * collection, picks the policies with at least one number, and writes their changes in a single
 * merge. Afterwards no number is left in these fields, so a further run stops at the second check.
 */
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {Korund} from '@/korund';
import {Log} from '@/libs/base/Log';
import {readCollectionOnce} from '@/libs/records/readOnce';

const FIELDS = ['chatReportIDAdmins', 'chatReportIDAnnounce'] as const;

type OldPolicy = {[Field in (typeof FIELDS)[number]]?: unknown};

/** IDs of reports were once numbers, which can't hold the long ones. */
export async function ConvertPolicyChatReportIDsToString(): Promise<void> {
    const policies: Record<string, OldPolicy> = await readCollectionOnce(KORUNDKEYS.COLLECTION.POLICY);
    if (!Object.keys(policies).length) {
        Log.info('[Migrate Korund] Skipped migration ConvertPolicyChatReportIDsToString because there are no policies');
        return;
    }
    const oldPolicies = Object.entries(policies).filter(([, policy]) => FIELDS.some((field) => typeof policy?.[field] === 'number'));
    if (!oldPolicies.length) {
        Log.info('[Migrate Korund] Skipped migration ConvertPolicyChatReportIDsToString because no policies have number type chatReportIDs');
        return;
    }
    Log.info(`[Migrate Korund] Running ConvertPolicyChatReportIDsToString migration for ${oldPolicies.length} policies`);
    const changes: Record<string, Record<string, string>> = {};
    for (const [key, policy] of oldPolicies) {
        // Holds only the converted fields: `{chatReportIDAdmins: 12, chatReportIDAnnounce: '7'}`
        // gives `{chatReportIDAdmins: '12'}`, and the merge leaves the rest of the policy alone.
        const change: Record<string, string> = {};
        for (const field of FIELDS) {
            const reportID = policy[field];
            // Needed again here, because a policy is picked even if just one of its fields is a
            // number.
            if (typeof reportID === 'number') {
                change[field] = String(reportID);
                Log.info(`[Migrate Korund] ConvertPolicyChatReportIDsToString: Converting ${field} from ${reportID} to "${reportID}" for policy ${key}`);
            }
        }
        changes[key] = change;
    }
    await Korund.mergeCollection(KORUNDKEYS.COLLECTION.POLICY, changes);
    Log.info(`[Migrate Korund] Ran migration ConvertPolicyChatReportIDsToString and converted ${oldPolicies.length} policies`);
}
