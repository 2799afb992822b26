import {WRITE_COMMANDS} from '@/COMMANDS';
import {CONST} from '@/CONST';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {Korund, mergeUpdate} from '@/korund';
import {write} from '@/libs/network/API';
import {parsePhoneNumber} from '@/libs/text/LocalePhoneNumber';
import type {ValueOf} from '@/types';
import type {WalletAdditionalDetailsForm} from '@/types/form';

const FORM = KORUNDKEYS.FORMS.WALLET_ADDITIONAL_DETAILS;

/** Opens another step of enabling the wallet. */
export function updateCurrentStep(currentStep: ValueOf<typeof CONST.WALLET.STEP>): void {
    Korund.merge(KORUNDKEYS.USER_WALLET, {currentStep});
}

/** Sends who the person is, without which a wallet can't be enabled. The server answers with the next step, or with what is wrong. */
export function updatePersonalDetails(details: Omit<WalletAdditionalDetailsForm, 'answer'>): void {
    const {addressZipCode: addressZip, phoneNumber, ...others} = details;
    const {possible, number} = parsePhoneNumber(phoneNumber, {regionCode: CONST.COUNTRY.US});
    write(
        WRITE_COMMANDS.UPDATE_PERSONAL_DETAILS_FOR_WALLET,
        {...others, addressZip, phoneNumber: (possible && number?.significant) || ''},
        {
            optimisticData: [mergeUpdate(FORM, {isLoading: true, errors: null, errorFields: null})],
            finallyData: [mergeUpdate(FORM, {isLoading: false})],
        },
    );
}
