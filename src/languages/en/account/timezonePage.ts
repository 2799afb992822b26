/**
 * Words the time zone setting, including why no zone can be chosen while it follows the device.
 */
export const timezonePage = {
    automatic: 'Set automatically',
    automaticText: "Follows this device's time zone.",
    isAutomatic: 'Your time zone follows your device. Switch that off to choose one.',
    text: 'Others see what time it is for you.',
    timezone: 'Timezone',
};
