/*
 * Asks the device for its position on demand and passes it on as a place. A success stores the
 * position for the app and then calls onFound; a failure leaves its code in errorCode until
 * clearError or the next success.
 */
import {useEffect, useRef, useState} from 'react';
import {CONST} from '@/CONST';
import {clearUserLocation, setUserLocation} from '@/libs/actions/UserLocation';
import {GeolocationErrorCode, getCurrentPosition, type Position, type PositionError} from '@/platform/location';
import {softKeyboard} from '@/platform/softKeyboard';
import type {ShortPlace} from './addressValues';

/**
 * A maximum age of 0 rules out a cached position, and the wait ends after 30 seconds.
 */
const POSITION_OPTIONS = {maximumAge: 0, timeout: 30_000};

/** The device's position as a place. What arrives after the control has gone is dropped. */
export function useCurrentLocation(onFound: (place: ShortPlace) => void) {
    const [isLocating, setIsLocating] = useState(false);
    const [errorCode, setErrorCode] = useState<number>();
    const isMounted = useRef(false);
    useEffect(() => {
        // Set here and not only as the initial value, so that an effect that is run again after
        // its cleanup turns it back on.
        isMounted.current = true;
        return () => {
            isMounted.current = false;
        };
    }, []);

    const succeed = ({coords}: Position) => {
        setErrorCode(undefined);
        setUserLocation(coords);
        onFound({lat: coords.latitude, lng: coords.longitude, address: CONST.YOUR_LOCATION_TEXT, name: CONST.YOUR_LOCATION_TEXT});
    };
    const fail = ({code}: PositionError) => {
        setErrorCode(code);
        // Only a refusal wipes the stored position. After a timeout the last known one stays in
        // use.
        if (code === GeolocationErrorCode.PERMISSION_DENIED) {
            clearUserLocation();
        }
    };
    const locate = async () => {
        if (isLocating) {
            return;
        }
        setIsLocating(true);
        softKeyboard.dismiss();
        await getCurrentPosition(
            (position) => isMounted.current && succeed(position),
            (error) => isMounted.current && fail(error),
            POSITION_OPTIONS,
        );
        setIsLocating(false);
    };

    return {locate, isLocating, errorCode, clearError: () => setErrorCode(undefined)};
}
