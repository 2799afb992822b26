import {registerRootComponent} from 'expo';
import {SafeAreaProvider} from 'react-native-safe-area-context';
import {ActiveElementRoleProvider} from '@/components/ActiveElementRoleProvider';
import {ThemeIllustrationsProvider} from '@/components/ThemeIllustrationsProvider';
import {ThemeProvider} from '@/components/ThemeProvider';
import {ThemeStylesProvider} from '@/components/ThemeStylesProvider';
import {loadAppFonts} from '@/styles';
import {Gallery} from './Gallery';

const address = new URLSearchParams(location.search);

function GalleryApp() {
    return (
        <SafeAreaProvider>
            <ThemeProvider theme={address.get('theme') ?? 'light'}>
                <ThemeStylesProvider>
                    <ThemeIllustrationsProvider>
                        <ActiveElementRoleProvider>
                            <Gallery familyName={address.get('family')} />
                        </ActiveElementRoleProvider>
                    </ThemeIllustrationsProvider>
                </ThemeStylesProvider>
            </ThemeProvider>
        </SafeAreaProvider>
    );
}

loadAppFonts();
registerRootComponent(GalleryApp);
