import {KORUNDKEYS} from '@/KORUNDKEYS';
import {Korund} from '@/korund';
import {setDraftValues} from '@/libs/actions/FormActions';
import {ReimbursementAccountInputIDs} from '@/types/form';
import {groupFields} from './fields';

const {REIMBURSEMENT_ACCOUNT_FORM} = KORUNDKEYS.FORMS;

/** Numbers that were typed belong to an account in another country or currency than the one that is asked for now. */
export function forgetTypedNumbers(): void {
    const provided = groupFields(Korund.get(KORUNDKEYS.CORPAY_FIELDS)).bank.map(({id}) => id);
    const names = [...provided, ...Object.values(ReimbursementAccountInputIDs.BANK_INFO_STEP)];
    setDraftValues(REIMBURSEMENT_ACCOUNT_FORM, Object.fromEntries(names.map((name) => [name, null])));
}

/** The workspace has another currency since its account was begun on this device. */
export function forgetTypedPlace(): void {
    forgetTypedNumbers();
    setDraftValues(REIMBURSEMENT_ACCOUNT_FORM, {country: null, currency: null});
}
