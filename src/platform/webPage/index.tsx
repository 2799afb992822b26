import {View} from 'react-native';
import {WebView} from 'react-native-webview';
import type {WebPageProps} from './types';

export type {WebPageProps} from './types';

const FILL = {flex: 1};
const ENCRYPTED_ONLY = ['https://*'];

/** Shows a page of the web inside the app. It keeps nothing of the visit. */
export function WebPage({url, onNavigate, loading, userAgent}: WebPageProps) {
    return (
        <WebView
            source={{uri: url}}
            originWhitelist={__DEV__ ? [...ENCRYPTED_ONLY, 'http://*'] : ENCRYPTED_ONLY}
            incognito
            userAgent={userAgent}
            startInLoadingState
            renderLoading={() => <View style={FILL}>{loading}</View>}
            onNavigationStateChange={(state) => onNavigate(state.url)}
        />
    );
}
