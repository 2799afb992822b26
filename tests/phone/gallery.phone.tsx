import {globSync} from 'node:fs';
import {GestureHandlerRootView} from 'react-native-gesture-handler';
import {SafeAreaProvider} from 'react-native-safe-area-context';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {Korund} from '@/korund';
import {IntlStore} from '@/languages';
import {families} from '../../gallery/families';
import {Gallery} from '../../gallery/Gallery';
import {GalleryProviders} from '../../gallery/GalleryProviders';
import {Phone} from './Phone';

jest.setTimeout(60_000);

const METRICS = {insets: {top: 47, right: 0, bottom: 34, left: 0}, frame: {x: 0, y: 0, width: 390, height: 844}};

beforeAll(async () => {
    // The gallery is at home in a browser, where its address can ask for more.
    Object.assign(globalThis, {location: {search: ''}});
    Korund.init({keys: KORUNDKEYS});
    await IntlStore.load('en');
});

/** Its examples are pages that failed, and they say so. */
const FAULTS = 'AppStates';

test.each(families.map(({name}) => name))('%s can be drawn on a phone', async (name) => {
    if (name === FAULTS) {
        console.error = () => {};
    }
    const phone = new Phone();
    await phone.draw(
        <GestureHandlerRootView>
            <SafeAreaProvider initialMetrics={METRICS}>
                <GalleryProviders theme="light">
                    <Gallery familyName={name} />
                </GalleryProviders>
            </SafeAreaProvider>
        </GestureHandlerRootView>,
    );
    await phone.wait(50);
    expect(phone.has(name)).toBe(true);
    expect(phone.findBadStyles()).toEqual([]);
    await phone.stop();
});

test('the code of every page runs on a phone', () => {
    const pages = globSync('src/pages/**/index.ts');
    expect(pages.length).toBeGreaterThan(0);
    for (const page of pages) {
        // Most are loaded when they are opened, which nobody may do here.
        require(`../../${page}`);
    }
});
