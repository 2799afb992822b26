export type DeviceInfo = {
    /** Names the kind of device, the same for every device of its kind. */
    model: string;
    manufacturer: string;
    name: string;
    osVersion: string;
    isEmulator: boolean;
};
