import {Platform} from 'react-native';
import {CONST} from '@/CONST';

/** A value of `CONST.OS`. */
export function getOperatingSystem(): string {
    return Platform.OS === 'ios' ? CONST.OS.IOS : CONST.OS.ANDROID;
}
