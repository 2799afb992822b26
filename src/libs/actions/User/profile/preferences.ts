import {WRITE_COMMANDS} from '@/COMMANDS';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {mergeUpdate, setUpdate} from '@/korund';
import {write} from '@/libs/network/API';
import {takenBack} from '@/libs/records/updateLists';

/** Whether a kind of device makes sounds. */
export function togglePlatformMute(platform: string, muted: Readonly<Record<string, boolean>> = {}): void {
    const {[platform]: isMuted, ...others} = muted;
    const next = isMuted ? others : {...others, [platform]: true};
    // Set as a whole: a merge would keep the one that makes sounds again.
    write(
        WRITE_COMMANDS.TOGGLE_PLATFORM_MUTE,
        {platformToMute: platform},
        {optimisticData: [setUpdate(KORUNDKEYS.NVP_MUTED_PLATFORMS, next)], failureData: [setUpdate(KORUNDKEYS.NVP_MUTED_PLATFORMS, {...muted})]},
    );
}

export function updateNewsletterSubscription(isSubscribed: boolean): void {
    write(
        WRITE_COMMANDS.UPDATE_NEWSLETTER_SUBSCRIPTION,
        {isSubscribed},
        takenBack([mergeUpdate(KORUNDKEYS.ACCOUNT, {isSubscribedToNewsletter: isSubscribed})]),
    );
}
