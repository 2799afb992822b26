import {getOperatingSystem} from '../operatingSystem';
import type {DeviceInfo} from './types';

/** A browser says little about the device, which is right. */
export const deviceInfo: DeviceInfo = {
    model: 'web',
    manufacturer: '',
    name: `Browser on ${getOperatingSystem()}`,
    osVersion: '',
    isEmulator: false,
};
