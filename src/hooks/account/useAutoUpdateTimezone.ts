import {useEffect, useRef} from 'react';
import {CONST} from '@/CONST';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {useKorund} from '@/korund';
import {updateAutomaticTimezone} from '@/libs/actions/PersonalDetails';
import {isActingAsDelegateSelector} from '@/libs/model/selectors';
import {formatToSupportedTimezone} from '@/libs/text/DateUtils';
import {addBecameActiveListener} from '@/platform/appState';
import {useCurrentUserPersonalDetails} from './useCurrentUserPersonalDetails';
import {useSession} from './useSession';

const READ_DELEGATE = {selector: isActingAsDelegateSelector};

/** Takes the device's time zone over, for somebody who has not chosen one. New people have none at all, and others would see a wrong time beside their name. */
export function useAutoUpdateTimezone(): void {
    const {accountID, login, timezone = login ? CONST.DEFAULT_TIME_ZONE : undefined} = useCurrentUserPersonalDetails();
    const session = useSession();
    const [isActingAsDelegate, {status}] = useKorund(KORUNDKEYS.ACCOUNT, READ_DELEGATE);
    // Visitors have no account. Support agents and copilots may sit anywhere, and the owner of the account does not.
    const isOwner = !!session && !session.authTokenType && status === 'loaded' && !isActingAsDelegate;
    const automatic = isOwner && timezone?.automatic;
    const selected = timezone?.selected;
    const toldZone = useRef<string>(undefined);
    useEffect(() => {
        const tell = () => {
            const deviceZone = Intl.DateTimeFormat().resolvedOptions().timeZone?.trim();
            if (!automatic || !deviceZone) {
                toldZone.current = undefined;
                return;
            }
            // A zone that the app calls by another name is stored by that one, and must not be sent again at every start.
            const timezoneOfDevice = formatToSupportedTimezone({automatic: true, selected: deviceZone});
            // Two devices in different zones would otherwise correct each other without end.
            const hasBeenTold = toldZone.current === timezoneOfDevice.selected;
            toldZone.current = timezoneOfDevice.selected;
            if (!hasBeenTold && timezoneOfDevice.selected !== selected) {
                updateAutomaticTimezone(timezoneOfDevice, accountID);
            }
        };
        tell();
        // After a flight the app often wakes up as it was.
        return addBecameActiveListener(tell);
    }, [accountID, automatic, selected]);
}
