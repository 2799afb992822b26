/*
 * Writes the state of the connection into the one network record of the store. The functions keep
 * nothing in memory and return nothing, so a caller can't wait for a write through them. They
 * merge just the fields they are about, so settings from different callers can stand side by side
 * in the record.
 */
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {Korund} from '@/korund';
import {Log} from '@/libs/base/Log';
import type {ConnectionChanges, NetworkStatus} from '@/types';

export function setIsOffline(isOffline: boolean, reason = ''): void {
    // Without a reason the change is still stored, but leaves no line in the log.
    if (reason) {
        Log.info(`[Network] Client is ${isOffline ? 'entering offline mode' : 'back online'} because: ${reason}`);
    }
    Korund.merge(KORUNDKEYS.NETWORK, {isOffline});
}

export function setNetWorkStatus(networkStatus: NetworkStatus): void {
    Korund.merge(KORUNDKEYS.NETWORK, {networkStatus});
}

export function setNetworkLastOffline(lastOfflineAt: string): void {
    Korund.merge(KORUNDKEYS.NETWORK, {lastOfflineAt});
}

export function setPoorConnectionTimeoutID(poorConnectionTimeoutID: number | null): void {
    Korund.merge(KORUNDKEYS.NETWORK, {poorConnectionTimeoutID});
}

export function setShouldFailAllRequests(shouldFailAllRequests: boolean): void {
    Korund.merge(KORUNDKEYS.NETWORK, {shouldFailAllRequests});
}

export function setShouldForceOffline(shouldForceOffline: boolean): void {
    Korund.merge(KORUNDKEYS.NETWORK, {shouldForceOffline});
}

/**
 * The ID matters only when the simulation ends; switching it on ignores the argument.
 */
export function setShouldSimulatePoorConnection(shouldSimulatePoorConnection: boolean, poorConnectionTimeoutID: number | undefined): void {
    if (shouldSimulatePoorConnection) {
        Korund.merge(KORUNDKEYS.NETWORK, {shouldSimulatePoorConnection: true});
        return;
    }
    // Stops the timer as well as forgetting its ID, or it would still fire after the simulation
    // has ended. An undefined ID does no harm here.
    clearTimeout(poorConnectionTimeoutID);
    Korund.merge(KORUNDKEYS.NETWORK, {shouldSimulatePoorConnection: false, poorConnectionTimeoutID: null});
}

/** @param timeSkew milliseconds by which the server's clock is ahead of this device's */
export function setTimeSkew(timeSkew: number): void {
    Korund.merge(KORUNDKEYS.NETWORK, {timeSkew});
}

export function setConnectionChanges(connectionChanges: ConnectionChanges): void {
    Korund.merge(KORUNDKEYS.NETWORK, {connectionChanges});
}
