import {WRITE_COMMANDS} from '@/COMMANDS';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {Korund, mergeUpdate} from '@/korund';
import {write} from '@/libs/network/API';
import {setNameValuePair} from './nameValuePairs';

const {NVP_DISMISSED_ASAP_SUBMIT_EXPLANATION: ASAP_SUBMIT, NVP_DISMISSED_REFERRAL_BANNERS: BANNERS} = KORUNDKEYS;

/** A banner that was closed stays closed, on every device. */
export function dismissReferralBanner(referralContentType: string): void {
    const change = {[referralContentType]: true};
    write(
        WRITE_COMMANDS.SET_NAME_VALUE_PAIR,
        {name: BANNERS, value: JSON.stringify({...Korund.get(BANNERS), ...change})},
        {optimisticData: [mergeUpdate(BANNERS, change)]},
    );
}

/** @param shouldDismiss whether somebody knows by now why expenses are submitted by themselves */
export function dismissASAPSubmitExplanation(shouldDismiss: boolean): void {
    setNameValuePair(ASAP_SUBMIT, shouldDismiss, Korund.get(ASAP_SUBMIT) ?? false);
}
