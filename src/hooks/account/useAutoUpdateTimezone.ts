import {useEffect, useRef} from 'react';
import {updateAutomaticTimezone} from '@/libs/actions/PersonalDetails';
import {formatToSupportedTimezone} from '@/libs/text/DateUtils';
import {useCurrentUserPersonalDetails} from './useCurrentUserPersonalDetails';

/** Takes the device's time zone over, for somebody who has not chosen one. */
export function useAutoUpdateTimezone(): void {
    const {accountID, timezone} = useCurrentUserPersonalDetails();
    const {automatic, selected} = timezone ?? {};
    const toldZone = useRef<string>(undefined);
    useEffect(() => {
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
    }, [accountID, automatic, selected]);
}
