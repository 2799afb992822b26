import {GestureHandlerRootView} from 'react-native-gesture-handler';
import {SafeAreaProvider} from 'react-native-safe-area-context';
import {ColorSchemeWrapper} from '@/components/ColorSchemeWrapper';
import {ComposeProviders} from '@/components/ComposeProviders';
import {CustomStatusBarAndBackground} from '@/components/CustomStatusBarAndBackground';
import {ErrorBoundary} from '@/components/ErrorBoundary';
import {HybridAppHandler} from '@/components/HybridAppHandler';
import {InitialURLContextProvider} from '@/components/InitialURLContextProvider';
import {NavigationBar} from '@/components/NavigationBar';
import {SplashScreenStateContextProvider} from '@/components/SplashScreenStateContextProvider';
import {Ledgerra} from './Ledgerra';
import {PROVIDERS} from './providers';

const FILL = {flex: 1};

/** Known at once, so that the first drawing need not wait for the device to measure its edges. */
const INITIAL_METRICS = {insets: {top: 0, right: 0, bottom: 0, left: 0}, frame: {x: 0, y: 0, width: 0, height: 0}};

export function App() {
    return (
        <SplashScreenStateContextProvider>
            <InitialURLContextProvider>
                <HybridAppHandler />
                <GestureHandlerRootView style={FILL}>
                    <SafeAreaProvider initialMetrics={INITIAL_METRICS}>
                        <ComposeProviders components={PROVIDERS}>
                            <CustomStatusBarAndBackground />
                            <ErrorBoundary errorMessage="NewLedgerra crash caught by error boundary">
                                <ColorSchemeWrapper>
                                    <Ledgerra />
                                </ColorSchemeWrapper>
                            </ErrorBoundary>
                            <NavigationBar />
                        </ComposeProviders>
                    </SafeAreaProvider>
                </GestureHandlerRootView>
            </InitialURLContextProvider>
        </SplashScreenStateContextProvider>
    );
}
