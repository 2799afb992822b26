import {CONST} from '@/CONST';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {Korund} from '@/korund';

/** Forgets how the last closing of an account went. */
export function setDefaultData(): void {
    Korund.merge(KORUNDKEYS.FORMS.CLOSE_ACCOUNT_FORM, CONST.DEFAULT_CLOSE_ACCOUNT_DATA);
}
