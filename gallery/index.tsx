import {registerRootComponent} from 'expo';
import {SafeAreaProvider} from 'react-native-safe-area-context';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {Korund} from '@/korund';
import {bootSplash} from '@/platform/bootSplash';
import {loadAppFonts} from '@/styles';
import {Gallery} from './Gallery';
import {GalleryProviders} from './GalleryProviders';

const address = new URLSearchParams(location.search);

function GalleryApp() {
    return (
        <SafeAreaProvider>
            <GalleryProviders theme={address.get('theme') ?? 'light'}>
                <Gallery familyName={address.get('family')} />
            </GalleryProviders>
        </SafeAreaProvider>
    );
}

// The examples keep their records in memory.
Korund.init({keys: KORUNDKEYS});
loadAppFonts();
bootSplash.hide();
registerRootComponent(GalleryApp);
