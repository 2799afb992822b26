import {WRITE_COMMANDS} from '@/COMMANDS';
import {CONST} from '@/CONST';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {Korund, mergeUpdate} from '@/korund';
import {write} from '@/libs/network/API';
import type {UpdateLists} from '@/libs/records/updateLists';
import {parsePhoneNumber} from '@/libs/text/LocalePhoneNumber';
import type {ValueOf} from '@/types';
import type {WalletAdditionalDetailsForm} from '@/types/form';
import {buildRequestUpdates} from '../settings/buildRequestUpdates';

const FORM = KORUNDKEYS.FORMS.WALLET_ADDITIONAL_DETAILS;

/** Opens another step of enabling the wallet. */
export function updateCurrentStep(currentStep: ValueOf<typeof CONST.WALLET.STEP>): void {
    Korund.merge(KORUNDKEYS.USER_WALLET, {currentStep});
}

/** The lists of a request that proves who somebody is. Also an answer that accepts it may bring errors, and they stay. */
export function buildPersonCheck(): UpdateLists {
    const {optimisticData, failureData} = buildRequestUpdates(FORM, 'isLoading');
    return {
        optimisticData: [...optimisticData, mergeUpdate(FORM, {errorFields: null})],
        successData: [mergeUpdate(FORM, {isLoading: false})],
        failureData,
    };
}

/** Sends who the person is, without which a wallet can't be enabled. The server answers with the next step, or with what is wrong. */
export function updatePersonalDetails(details: Omit<WalletAdditionalDetailsForm, 'answer'>): void {
    const {addressZipCode: addressZip, phoneNumber, ...others} = details;
    const {possible, number} = parsePhoneNumber(phoneNumber, {regionCode: CONST.COUNTRY.US});
    write(WRITE_COMMANDS.UPDATE_PERSONAL_DETAILS_FOR_WALLET, {...others, addressZip, phoneNumber: (possible && number?.significant) || ''}, buildPersonCheck());
}
