import {useEffect, useEffectEvent, useState} from 'react';
import {useKorundWithSnapshot} from '@/hooks/store/useKorundWithSnapshot';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {Korund} from '@/korund';
import {PushNotification} from '@/libs/actions/PushNotification';
import {migrateKorund} from '@/libs/records/migrations';
import {getAppVersion} from '@/platform/appInfo';

/** True once the records of older versions have their present form. Pages know no other. Only the first start of a version waits for it. */
export function useMigrations(isSessionKnown: boolean, isAuthenticated: boolean): boolean {
    const [migratedVersion] = useKorundWithSnapshot(KORUNDKEYS.MIGRATED_VERSION);
    const [isMigrated, setIsMigrated] = useState(false);

    const migrate = useEffectEvent(async () => {
        await migrateKorund();
        if (!isAuthenticated) {
            PushNotification.clearNotifications();
        }
        setIsMigrated(true);
        Korund.set(KORUNDKEYS.MIGRATED_VERSION, getAppVersion());
    });

    useEffect(() => {
        if (isSessionKnown) {
            migrate();
        }
    }, [isSessionKnown]);

    return isMigrated || migratedVersion === getAppVersion();
}
