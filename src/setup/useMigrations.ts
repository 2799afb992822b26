import {useEffect, useEffectEvent, useState} from 'react';
import {PushNotification} from '@/libs/actions/PushNotification';
import {migrateKorund} from '@/libs/migrations';

/** True once the records of older versions have their present form. Pages know no other. */
export function useMigrations(isSessionKnown: boolean, isAuthenticated: boolean): boolean {
    const [isMigrated, setIsMigrated] = useState(false);

    const migrate = useEffectEvent(async () => {
        await migrateKorund();
        if (!isAuthenticated) {
            PushNotification.clearNotifications();
        }
        setIsMigrated(true);
    });

    useEffect(() => {
        if (isSessionKnown) {
            migrate();
        }
    }, [isSessionKnown]);

    return isMigrated;
}
