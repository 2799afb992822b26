/*
 * Stores the device's last known position and when its permission was last asked for, each as a
 * whole value that replaces the one before.
 */
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {Korund} from '@/korund';
import type {UserLocation} from '@/types';

export function setUserLocation({longitude, latitude}: UserLocation): void {
    Korund.set(KORUNDKEYS.USER_LOCATION, {longitude, latitude});
}

export function clearUserLocation(): void {
    Korund.set(KORUNDKEYS.USER_LOCATION, null);
}

export function updateLastLocationPermissionPrompt(): void {
    Korund.set(KORUNDKEYS.NVP_LAST_LOCATION_PERMISSION_PROMPT, new Date().toISOString());
}
