import {setBadgeCountAsync} from 'expo-notifications';

/** Shows on the app's icon how many chats are unread. Some phones show no numbers there, which is no fault. */
export function updateUnread(count: number): void {
    setBadgeCountAsync(count).catch(() => {});
}
