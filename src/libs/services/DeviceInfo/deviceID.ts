import {CONST} from '@/CONST';
import {Str} from '@/common/Str';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {Korund} from '@/korund';
import {Log} from '@/libs/base/Log';
import {readOnce} from '@/libs/records/readOnce';
import {getAppVersion, getPlatform} from '@/platform/appInfo';
import {deviceInfo} from '@/platform/deviceInfo';

/** "2026-01-31T09:05:07" */
const TIMESTAMP_LENGTH = 19;

const newDeviceID = Str.guid(deviceInfo.model);
let knownDeviceID: string | undefined;

async function getDeviceID(): Promise<string | null> {
    knownDeviceID ??= await readOnce(KORUNDKEYS.DEVICE_ID);
    return knownDeviceID ?? null;
}

/** Gives this installation its name, once for as long as it lives. */
export async function setDeviceID(): Promise<void> {
    const deviceID = await getDeviceID();
    if (deviceID) {
        Log.info('Found existing deviceID', false, deviceID);
        return;
    }
    Log.info('Got new deviceID', false, newDeviceID);
    Korund.set(KORUNDKEYS.DEVICE_ID, newDeviceID);
}

/** What the server shows in the list of signed-in devices, as JSON. */
export async function getDeviceInfoWithID(): Promise<string> {
    const {manufacturer, name, osVersion, isEmulator} = deviceInfo;
    const platform = getPlatform();
    return JSON.stringify({
        appVersion: getAppVersion(),
        timestamp: new Date().toISOString().slice(0, TIMESTAMP_LENGTH),
        deviceName: `${isEmulator ? 'Emulator - ' : ''}${Str.UCFirst(manufacturer)} ${name}`,
        osVersion,
        os: platform === CONST.PLATFORM.ANDROID ? 'Android' : platform,
        deviceID: await getDeviceID(),
    });
}
