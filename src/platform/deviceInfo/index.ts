/*
 * Reads the device's details once, when the module loads, with a fallback for each text the system
 * leaves out.
 */
import {deviceName, isDevice, manufacturer, modelId, modelName, osVersion} from 'expo-device';
import type {DeviceInfo} from './types';

export const deviceInfo: DeviceInfo = {
    model: modelId ?? modelName ?? '',
    manufacturer: manufacturer ?? '',
    name: deviceName ?? modelName ?? '',
    osVersion: osVersion ?? '',
    isEmulator: !isDevice,
};
