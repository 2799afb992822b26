import {registerRootComponent} from 'expo';
import {useEffect, useState} from 'react';
import {SafeAreaProvider} from 'react-native-safe-area-context';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {Korund} from '@/korund';
import {bootSplash} from '@/platform/bootSplash';
import {loadAppFonts} from '@/styles';
import {Gallery} from './Gallery';
import {GalleryProviders} from './GalleryProviders';

/** Whoever looks at many families changes the address as the browser's own buttons do. Each begins with an empty store. */
function useSearchOfAddress(): string | undefined {
    const [search, setSearch] = useState<string | undefined>(location.search);
    useEffect(() => {
        let current = location.search;
        const follow = async () => {
            // Dialogs leave entries in the browser's history too.
            if (location.search === current) {
                return;
            }
            current = location.search;
            setSearch(undefined);
            await Korund.clear();
            setSearch(location.search);
        };
        addEventListener('popstate', follow);
        return () => removeEventListener('popstate', follow);
    }, []);
    return search;
}

function GalleryApp() {
    const search = useSearchOfAddress();
    if (search === undefined) {
        return null;
    }
    const address = new URLSearchParams(search);
    return (
        <SafeAreaProvider>
            <GalleryProviders key={search} theme={address.get('theme') ?? 'light'}>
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
