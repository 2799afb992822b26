/**
 * Supplies the English texts for a room's or report's settings. Notification preferences and
 * posting rights are nested by key, so a setting's key finds its label, for example "daily" or
 * "admins".
 */
export const reportSettingsPage = {
    notifications: 'Notify me about new messages',
    notificationPreferences: {always: 'Immediately', daily: 'Daily', mute: 'Mute', hidden: 'Hidden'},
    whoCanPost: 'Who can post',
    writeCapabilities: {all: 'All members', admins: 'Admins only'},
    makePublicTitle: 'Make this room public?',
    makePublicPrompt: 'Anyone with the link will be able to read all of its messages, also without an account.',
    makePublic: 'Make public',
    roomDescription: 'Room description',
    roomDescriptionOptional: 'Room description (optional)',
    roomDescriptionHint: 'Tell people what this room is for.',
    noDescription: 'This room has no description.',
};
