import {CONST} from '@/CONST';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {type KorundKey, memberKey} from '@/korund/types';
import {isVorrantPolicy} from '@/libs/model/PolicyUtils/facts/plans';
import type {Maybe, Policy} from '@/types';
import type {Changes} from '../../../updates/Changes';
import type {RecordStore} from '../../RecordStore';

const {AUTO_APPROVE_REPORTS_UNDER_DEFAULT_CENTS, REIMBURSEMENT_CHOICES} = CONST.POLICY;

type Limits = {approval: number; payment: number};

const NONE: Limits = {approval: 0, payment: 0};

/** Up to which amounts a workspace approves and pays by itself. Without rules nothing says what may pass unseen. */
function getLimits(policy: Maybe<Policy>): Limits {
    if (!policy || policy.areRulesEnabled === false || !isVorrantPolicy(policy)) {
        return NONE;
    }
    const {achAccount, autoApproval, autoReimbursement, autoReimbursementLimit = 0, reimbursementChoice} = policy;
    const canPay = reimbursementChoice === REIMBURSEMENT_CHOICES.REIMBURSEMENT_YES && achAccount?.state === CONST.BANK_ACCOUNT.STATE.OPEN;
    return {
        approval: policy.shouldShowAutoApprovalOptions ? (autoApproval?.limit ?? AUTO_APPROVE_REPORTS_UNDER_DEFAULT_CENTS) : 0,
        payment: policy.shouldShowAutoReimbursementLimitOption && canPay ? (autoReimbursement?.limit ?? autoReimbursementLimit) : 0,
    };
}

const getLower = (one: Limits, other: Limits): Limits => ({
    approval: Math.min(one.approval, other.approval),
    payment: Math.min(one.payment, other.payment),
});

/** The lowest that a workspace has had since each of these times. No device has a record under this key. */
const keyOf = (policyID: string) => `lowestLimitsOf_${policyID}` as KorundKey<Array<Limits & {since: string}>>;

/** Notes from when on a workspace does more by itself. */
export function noteLimits(store: RecordStore, changes: Changes, now: string): void {
    for (const policyID of changes.listChangedWorkspaces().keys()) {
        const key = memberKey(KORUNDKEYS.COLLECTION.POLICY, policyID);
        const [former, policy] = [changes.getFormer(key)?.value, store.get(key)];
        if (former && policy) {
            const limits = getLimits(policy);
            // In another currency the same number is another amount.
            const kept = former.outputCurrency === policy.outputCurrency ? limits : NONE;
            const earlier = store.get(keyOf(policyID)) ?? [{...getLimits(former), since: ''}];
            const all = [...earlier.map((one) => ({...one, ...getLower(one, kept)})), {...limits, since: now}];
            const isNews = ({approval, payment}: Limits, index: number) => approval !== all[index - 1]?.approval || payment !== all[index - 1]?.payment;
            store.set(keyOf(policyID), all.filter(isNews));
        }
    }
}

/** Up to which amounts a workspace goes on by itself with what it has had since then. That it does more by now is no reason to take up the past. */
export function getLimitsSince(store: RecordStore, policy: Policy, time = ''): Limits {
    const limits = getLimits(policy);
    const lowest = store.get(keyOf(policy.id))?.findLast(({since}) => since <= time);
    return lowest ? getLower(limits, lowest) : limits;
}
