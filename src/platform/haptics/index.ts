import {ImpactFeedbackStyle, impactAsync, NotificationFeedbackType, notificationAsync} from 'expo-haptics';

// A phone without the motor, or with it switched off, refuses; nobody needs to know.
const ignoreRefusal = () => {};

export const Haptics = {
    press: () => void impactAsync(ImpactFeedbackStyle.Light).catch(ignoreRefusal),
    longPress: () => void impactAsync(ImpactFeedbackStyle.Medium).catch(ignoreRefusal),
    success: () => void notificationAsync(NotificationFeedbackType.Success).catch(ignoreRefusal),
    error: () => void notificationAsync(NotificationFeedbackType.Error).catch(ignoreRefusal),
};
