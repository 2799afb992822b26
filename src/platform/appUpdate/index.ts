import {applicationId} from 'expo-application';
import {storeUrl} from 'expo-store-review';
import {Platform} from 'react-native';
import {openOutside} from '../outsideLinks';

/** Opens the app's page in the store that it came from. */
export async function openAppUpdate(): Promise<void> {
    const address = Platform.OS === 'android' ? `market://details?id=${applicationId}` : storeUrl();
    if (address) {
        openOutside(address);
    }
}
