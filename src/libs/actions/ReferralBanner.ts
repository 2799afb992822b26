/*
 * Marks a referral banner as closed, in the local store and on the server.
 */
import {WRITE_COMMANDS} from '@/COMMANDS';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {Korund, mergeUpdate} from '@/korund';
import {write} from '@/libs/network/API';

const {NVP_DISMISSED_REFERRAL_BANNERS: KEY} = KORUNDKEYS;

/** A banner that was closed stays closed, on every device. */
export function dismissReferralBanner(referralContentType: string): void {
    // The local merge needs just this key. The server gets the whole value, so earlier dismissals
    // are spread in.
    const change = {[referralContentType]: true};
    write(
        WRITE_COMMANDS.SET_NAME_VALUE_PAIR,
        {name: KEY, value: JSON.stringify({...Korund.get(KEY), ...change})},
        {optimisticData: [mergeUpdate(KEY, change)]},
    );
}
