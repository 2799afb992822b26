import {KORUNDKEYS} from '@/KORUNDKEYS';
import {mergeUpdate} from '@/korund/types';
import {Refusal} from '../Refusal';

/** Tells at which answer of a set-up the person has to look again. */
export const refuseAnswer = (field: string, error: string, keepsChanges = false) =>
    new Refusal(`The bank does not take "${field}".`, {
        keepsChanges,
        korundData: [mergeUpdate(KORUNDKEYS.REIMBURSEMENT_ACCOUNT, {errorFields: {[field]: {[Date.now() * 1000]: error}}})],
    });
