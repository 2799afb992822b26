/*
 * Draws families of the component gallery on a phone without the app around them, and mostly
 * checks that their styles are ones a phone takes. openFamily puts one family inside the providers
 * it needs and gives a new Phone, which the test that asked for it stops at its end. The last test
 * draws nothing and only loads the code of the pages.
 */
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

/**
 * Given as initial metrics, these let the provider draw its children at once instead of waiting
 * for the phone to measure itself.
 */
const METRICS = {insets: {top: 47, right: 0, bottom: 34, left: 0}, frame: {x: 0, y: 0, width: 390, height: 844}};

beforeAll(async () => {
    // The gallery is at home in a browser, where its address can ask for more.
    Object.assign(globalThis, {location: {search: ''}});
    Korund.init({keys: KORUNDKEYS});
    await IntlStore.load('en');
});

async function openFamily(name: string): Promise<Phone> {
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
    return phone;
}

/** A part of the gallery whose examples are pages that failed, and they say so. */
const FAULTS = 'AppStates';

test.each(families.map(({name}) => name))('%s can be drawn on a phone', async (name) => {
    if (name === FAULTS) {
        console.error = () => {};
    }
    const phone = await openFamily(name);
    expect(phone.has(name)).toBe(true);
    expect(phone.findBadStyles()).toEqual([]);
    await phone.stop();
});

test('no message has a view inside a text', async () => {
    const phone = await openFamily('Messages');
    await phone.see('@Jonas Berg');
    // Puts a picture, a preformatted block, a paragraph, a video and an unknown element inside
    // bold and linked text, where a view could easily end up within a text.
    await phone.type('Markdown or HTML', 'a<b><a href="/r/1">b<img src="/1.png"><pre>c</pre></a><dovetta-link><p>d</p><video></video></dovetta-link></b>');
    // The text of the innermost block shows that the new message is drawn, so the check below does
    // not look at an older screen.
    await phone.see('c');
    expect(phone.findViewsInTexts()).toEqual([]);
    await phone.stop();
});

test('an emoji is searched for and chosen on a phone', async () => {
    const phone = await openFamily('Emoji');
    await phone.press('Choose an emoji');
    await phone.wait(500);
    await phone.type('Search', 'pizza');
    await phone.press('pizza');
    // The stored list is asked because the emoji on the screen would only show that the search
    // found it, not that it was chosen.
    await phone.waitUntil('the emoji is used', () => !!Korund.get(KORUNDKEYS.FREQUENTLY_USED_EMOJIS)?.some(({code}) => code === '🍕'));
    expect(phone.findBadStyles()).toEqual([]);
    await phone.stop();
});

test('who cannot pay yet is asked on a phone for a way to do so', async () => {
    const phone = await openFamily('ReportHeaders');
    await phone.press('Pay without a method');
    await phone.see('Personal bank account');
    await phone.see('Business bank account');
    expect(phone.findBadStyles()).toEqual([]);
    await phone.stop();
});

test('the code of every page runs on a phone', () => {
    const pages = globSync('src/pages/**/index.ts');
    // With no match the loop below would pass without loading anything.
    expect(pages.length).toBeGreaterThan(0);
    for (const page of pages) {
        // Most are loaded when they are opened, which nobody may do here.
        require(`../../${page}`);
    }
});
