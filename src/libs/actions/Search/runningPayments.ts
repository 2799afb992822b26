/** A payment goes past the queue. When the app is closed before its answer, nothing on disk would ever end the waiting of its rows. */
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {Korund, memberKey, mergeUpdate} from '@/korund';
import {watchSession} from '@/libs/network/sessionGuard';

const {REPORT_METADATA} = KORUNDKEYS.COLLECTION;

/** The keys of the metadata of those reports that this run of the app is paying. */
const payingKeys = new Set<string>();

export async function whilePaying<Answer>(reportIDs: readonly string[], pay: () => Promise<Answer>): Promise<Answer> {
    const keys = reportIDs.map((reportID) => memberKey(REPORT_METADATA, reportID));
    const isSameSession = watchSession();
    for (const key of keys) {
        payingKeys.add(key);
    }
    Korund.update(keys.map((key) => mergeUpdate(key, {isPaymentUnanswered: true})));
    const answer = await pay();
    for (const key of keys) {
        payingKeys.delete(key);
    }
    if (isSameSession()) {
        Korund.update(keys.map((key) => mergeUpdate(key, {isActionLoading: false, isPaymentUnanswered: null})));
    }
    return answer;
}

/** Whether such a payment has gone through, the next search tells. */
export async function releaseLostPayments(): Promise<void> {
    await Korund.load([REPORT_METADATA]);
    const lostIDs = Object.entries(Korund.getAll(REPORT_METADATA)).flatMap(([key, metadata]) =>
        metadata?.isPaymentUnanswered && !payingKeys.has(key) ? key.slice(REPORT_METADATA.length) : [],
    );
    Korund.update(lostIDs.map((reportID) => mergeUpdate(memberKey(REPORT_METADATA, reportID), {isActionLoading: false, isPaymentUnanswered: null})));
}
