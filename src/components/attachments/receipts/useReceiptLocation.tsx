import {useState} from 'react';
import {useIOUUtils} from '@/hooks/expenses/useIOUUtils';
import type {GpsPoint} from '@/libs/actions/IOU';
import {updateLastLocationPermissionPrompt} from '@/libs/actions/UserLocation';
import {getCurrentPosition, getLocationPermission} from '@/platform/location';
import {LocationPermissionModal} from './LocationPermissionModal';

/** The town is enough, and the expense must not wait long for it. */
const ROUGHLY = {maximumAge: 30 * 60_000, timeout: 2000};

function readPoint(): Promise<GpsPoint | undefined> {
    return new Promise((resolve) => {
        getCurrentPosition(
            ({coords}) => resolve({lat: coords.latitude, long: coords.longitude}),
            () => resolve(undefined),
            ROUGHLY,
        );
    });
}

/** Where a receipt is scanned, which helps to tell its currency. `locate` asks where that is due, and never fails. The caller draws `locationModal`. */
export function useReceiptLocation() {
    const {shouldStartLocationPermissionFlow} = useIOUUtils();
    const [question, setQuestion] = useState<{answer: (isGranted: boolean) => void}>();

    const mayLocate = async (): Promise<boolean> => {
        const permission = await getLocationPermission().catch(() => undefined);
        if (permission !== 'denied' || !shouldStartLocationPermissionFlow()) {
            return permission === 'granted';
        }
        updateLastLocationPermissionPrompt();
        const isGranted = await new Promise<boolean>((answer) => setQuestion({answer}));
        setQuestion(undefined);
        return isGranted;
    };

    return {
        locate: async (): Promise<GpsPoint | undefined> => ((await mayLocate()) ? readPoint() : undefined),
        locationModal: !!question && <LocationPermissionModal onAnswer={question.answer} />,
    };
}
