import {KORUNDKEYS} from '@/KORUNDKEYS';
import {Computation, Korund, setUpdate} from '@/korund';
import {isPolicyAdmin} from '@/libs/model/PolicyUtils/facts/roles';
import {getPolicy} from '@/libs/records/policies';

const {IS_LOADING_APP, PLAID_DATA, REIMBURSEMENT_ACCOUNT} = KORUNDKEYS;
const {ENABLE_GLOBAL_REIMBURSEMENTS_DRAFT, REIMBURSEMENT_ACCOUNT_FORM_DRAFT} = KORUNDKEYS.FORMS;

/** Whether answers for the bank account of a company lie here that the person no longer manages. The server has taken its own share of them then. */
function hasLostSetUp(): boolean {
    const setUp = Korund.get(REIMBURSEMENT_ACCOUNT);
    const policyID = setUp?.achData?.policyID;
    // Whoever signs in to a bank, also for an account of their own, begins with an empty answer there.
    const hasAnswers = Object.values(Korund.get(REIMBURSEMENT_ACCOUNT_FORM_DRAFT) ?? {}).some(Boolean);
    const isLost = policyID ? !isPolicyAdmin(getPolicy(policyID)) : !setUp && hasAnswers;
    return isLost && !Korund.get(IS_LOADING_APP);
}

/** Names, birthdays, addresses and numbers leave the device with the role, also when it ended while the device was offline. */
export function followRoleInSetUp(): void {
    const lostSetUp = new Computation(hasLostSetUp);
    const forget = () => {
        if (lostSetUp.get()) {
            Korund.update([
                setUpdate(REIMBURSEMENT_ACCOUNT, null),
                setUpdate(REIMBURSEMENT_ACCOUNT_FORM_DRAFT, null),
                setUpdate(ENABLE_GLOBAL_REIMBURSEMENTS_DRAFT, null),
                setUpdate(PLAID_DATA, null),
            ]);
        }
    };
    lostSetUp.watch(forget);
    forget();
}
