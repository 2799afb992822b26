import {View} from 'react-native';
import {WebView} from 'react-native-webview';
import {readMessage} from './readMessage';
import type {WebPageProps} from './types';

export type {WebPageProps} from './types';

/** A browser's frame takes an address and nothing else. */
export const canSendHeaders = true;

const FILL = {flex: 1};
const ENCRYPTED_ONLY = ['https://*'];

/** Shows a page of the web inside the app. It keeps nothing of the visit. */
export function WebPage({url, onNavigate, onMessage, loading, userAgent, headers, allowedOrigins = ENCRYPTED_ONLY, onLoad}: WebPageProps) {
    return (
        <WebView
            source={{uri: url, headers}}
            originWhitelist={__DEV__ ? [...allowedOrigins, 'http://*'] : [...allowedOrigins]}
            onLoad={onLoad}
            incognito
            userAgent={userAgent}
            startInLoadingState
            renderLoading={() => <View style={FILL}>{loading}</View>}
            onNavigationStateChange={(state) => onNavigate?.(state.url)}
            onMessage={({nativeEvent}) => {
                const message = readMessage(nativeEvent.data, nativeEvent.url, url);
                if (message !== undefined) {
                    onMessage?.(message);
                }
            }}
        />
    );
}
