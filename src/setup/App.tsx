/*
 * Builds the root component: a fixed nest of wrappers with Ledgerra at its centre. The splash
 * screen state and the initial URL lie outside everything else, so all the components below can
 * read them. The error boundary encloses only the colour scheme and Ledgerra. A crash in there
 * leaves the status bar and the navigation bar mounted, while an error thrown by one of PROVIDERS
 * is not caught here.
 */
import {View} from 'react-native';
import {initialWindowMetrics, SafeAreaProvider} from 'react-native-safe-area-context';
import {CONST} from '@/CONST';
import {ErrorBoundary} from '@/components/kit/layout/ErrorBoundary';
import {ComposeProviders} from '@/components/providers/ComposeProviders';
import {InitialURLContextProvider} from '@/components/providers/InitialURLContextProvider';
import {SplashScreenStateContextProvider} from '@/components/providers/SplashScreenStateContextProvider';
import {ColorSchemeWrapper} from '@/components/shell/ColorSchemeWrapper';
import {CustomStatusBarAndBackground} from '@/components/shell/CustomStatusBarAndBackground';
import {HybridAppHandler} from '@/components/shell/HybridAppHandler';
import {NavigationBar} from '@/components/shell/NavigationBar';
import {useDefaultDragAndDrop} from '@/hooks/input/useDefaultDragAndDrop';
import {GestureRoot} from './GestureRoot';
import {Ledgerra} from './Ledgerra';
import {PROVIDERS} from './providers';

/**
 * One object for all renders, used at both levels: the inner view can only fill the screen if the
 * gesture root around it does.
 */
const FILL = {flex: 1};

/** The recording service begins here, and shows what no view inside it hides. */
const RECORDED = {nativeID: '__FS_NATIVEID', fsClass: CONST.FULLSTORY.CLASS.UNMASK};

/** Known at once, so that the first drawing need not wait for the device to measure its edges. A browser has none to tell of. */
const INITIAL_METRICS = initialWindowMetrics ?? {insets: {top: 0, right: 0, bottom: 0, left: 0}, frame: {x: 0, y: 0, width: 0, height: 0}};

export function App() {
    // Runs above the providers that App renders, so this hook can't read any of their contexts.
    useDefaultDragAndDrop();
    // HybridAppHandler stands beside the gesture root. It can reach the two outer contexts, but
    // nothing from PROVIDERS.
    return (
        <SplashScreenStateContextProvider>
            <InitialURLContextProvider>
                <HybridAppHandler />
                <GestureRoot style={FILL}>
                    <SafeAreaProvider initialMetrics={INITIAL_METRICS}>
                        <View style={FILL} {...RECORDED}>
                            <ComposeProviders components={PROVIDERS}>
                                <CustomStatusBarAndBackground />
                                <ErrorBoundary errorMessage="NewLedgerra crash caught by error boundary">
                                    <ColorSchemeWrapper>
                                        <Ledgerra />
                                    </ColorSchemeWrapper>
                                </ErrorBoundary>
                                <NavigationBar />
                            </ComposeProviders>
                        </View>
                    </SafeAreaProvider>
                </GestureRoot>
            </InitialURLContextProvider>
        </SplashScreenStateContextProvider>
    );
}
