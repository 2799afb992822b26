import {registerRootComponent} from 'expo';
import {SafeAreaProvider} from 'react-native-safe-area-context';
import {ActiveElementRoleProvider} from '@/components/ActiveElementRoleProvider';
import {LocaleContextProvider} from '@/components/LocaleContextProvider';
import {ThemeIllustrationsProvider} from '@/components/ThemeIllustrationsProvider';
import {ThemeProvider} from '@/components/ThemeProvider';
import {ThemeStylesProvider} from '@/components/ThemeStylesProvider';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {Korund} from '@/korund';
import {bootSplash} from '@/platform/bootSplash';
import {loadAppFonts} from '@/styles';
import {Gallery} from './Gallery';

const address = new URLSearchParams(location.search);

function GalleryApp() {
    return (
        <SafeAreaProvider>
            <ThemeProvider theme={address.get('theme') ?? 'light'}>
                <ThemeStylesProvider>
                    <ThemeIllustrationsProvider>
                        <LocaleContextProvider>
                            <ActiveElementRoleProvider>
                                <Gallery familyName={address.get('family')} />
                            </ActiveElementRoleProvider>
                        </LocaleContextProvider>
                    </ThemeIllustrationsProvider>
                </ThemeStylesProvider>
            </ThemeProvider>
        </SafeAreaProvider>
    );
}

// The examples keep their records in memory.
Korund.init({keys: KORUNDKEYS});
loadAppFonts();
bootSplash.hide();
registerRootComponent(GalleryApp);
