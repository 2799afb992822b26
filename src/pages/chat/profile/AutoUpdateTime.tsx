import {useEffect, useState} from 'react';
import {MenuItemWithTopDescription} from '@/components/kit/menus/MenuItem';
import {useLocalize} from '@/hooks/look/useLocalize';
import {formatToLocalTime, getZoneAbbreviation} from '@/libs/text/DateUtils';
import type {Timezone} from '@/types';

const TICK_MS = 1000;

/** What time it is for somebody else. */
export function AutoUpdateTime({timezone: {selected}}: {timezone: Timezone}) {
    const {getLocalDateFromDatetime, translate} = useLocalize();
    const [moment, setMoment] = useState(() => getLocalDateFromDatetime(undefined, selected));

    useEffect(() => {
        let minute = new Date().getMinutes();
        setMoment(getLocalDateFromDatetime(undefined, selected));
        const timer = setInterval(() => {
            if (new Date().getMinutes() !== minute) {
                minute = new Date().getMinutes();
                setMoment(getLocalDateFromDatetime(undefined, selected));
            }
        }, TICK_MS);
        return () => clearInterval(timer);
    }, [getLocalDateFromDatetime, selected]);

    const zone = selected ? getZoneAbbreviation(moment, selected) : '';
    return <MenuItemWithTopDescription interactive={false} description={translate('detailsPage.localTime')} title={`${formatToLocalTime(moment)} ${zone}`} />;
}
