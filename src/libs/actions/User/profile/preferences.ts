import {WRITE_COMMANDS} from '@/COMMANDS';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {setUpdate} from '@/korund';
import {write} from '@/libs/network/API';
import {joinUpdateLists} from '@/libs/records/updateLists';
import {inAccount} from '../../settings/accountPlaces';
import {buildFieldUpdates, tellOfRefusal} from '../../settings/buildFieldUpdates';

/** Whether a kind of device makes sounds. */
export function togglePlatformMute(platform: string, muted: Readonly<Record<string, boolean>> = {}): void {
    const {[platform]: isMuted, ...others} = muted;
    const next = isMuted ? others : {...others, [platform]: true};
    // Set as a whole: a merge would keep the one that makes sounds again.
    write(
        WRITE_COMMANDS.TOGGLE_PLATFORM_MUTE,
        {platformToMute: platform},
        joinUpdateLists(
            {optimisticData: [setUpdate(KORUNDKEYS.NVP_MUTED_PLATFORMS, next)], failureData: [setUpdate(KORUNDKEYS.NVP_MUTED_PLATFORMS, {...muted})]},
            // That record holds nothing but platforms.
            tellOfRefusal((mutedPlatforms) => inAccount()({}, {errorFields: {mutedPlatforms}})),
        ),
    );
}

export function updateNewsletterSubscription(isSubscribed: boolean): void {
    write(WRITE_COMMANDS.UPDATE_NEWSLETTER_SUBSCRIPTION, {isSubscribed}, buildFieldUpdates(inAccount(), {isSubscribedToNewsletter: isSubscribed}));
}
