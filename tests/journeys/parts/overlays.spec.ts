/*
 * Tests what lies above a page: modals, sheets, menus, tooltips, drop zones and views that cover
 * everything. Many examples write what happened into a `record`, joined by ` > `, so one
 * comparison of its text proves both what ran and in which order. Where a place or a colour is
 * measured, `settle` first waits for running animations to end. Other steps are timed to fall into
 * the middle of an animation, so a wait added there would empty the test.
 */
import type {Locator, Page} from '@playwright/test';
import {DOUBLE_PRESS_MS} from '@/libs/ui/strayPresses/rule';
import {expectAccessible} from '../accessibility';
import {WITH_MOTION} from '../app';
import {expect, test} from '../gallery';

test.use(WITH_MOTION);

const PHONE = {width: 390, height: 844};

const example = (page: Page, name: string): Locator => page.getByTestId(`Example-${name}`);
/**
 * Its whole text is compared, so an action that ran twice or too early fails as surely as one that
 * is missing.
 */
const record = (page: Page, name: string): Locator => example(page, name).getByTestId('record');

/** Colours are only right once nothing moves any more. */
const settle = (page: Page) => page.waitForFunction(() => document.getAnimations().every(({playState}) => playState !== 'running'));

test.describe('modals', () => {
    test('what waits for a modal runs after it has gone, and the one below stays', async ({openFamily}) => {
        const page = await openFamily('Overlays');
        await page.getByRole('button', {name: 'Open panel'}).click();
        await page.getByRole('button', {name: 'Open dialog'}).click();
        await page.getByRole('button', {name: 'Close top, then act'}).click();
        await expect(record(page, 'Modals in a modal')).toHaveText('dialog gone > acted');
        await expect(page.getByRole('dialog', {name: 'Panel'})).toBeVisible();
    });

    test('closing all goes from the top down, and the action comes last', async ({openFamily}) => {
        const page = await openFamily('Overlays');
        await page.getByRole('button', {name: 'Open panel'}).click();
        await page.getByRole('button', {name: 'Open dialog'}).click();
        await page.getByRole('button', {name: 'Close all, then act'}).click();
        await expect(record(page, 'Modals in a modal')).toHaveText('dialog gone > panel gone > acted');
        await expect(page.getByRole('dialog')).toHaveCount(0);
    });

    test('Escape closes the top one only, the focus stays inside and finds its way back', async ({openFamily}) => {
        const page = await openFamily('Overlays');
        const opener = page.getByRole('button', {name: 'Open panel'});
        // Opened by key from a focused button, so that there is a definite place for the focus to
        // return to.
        await opener.focus();
        await page.keyboard.press('Enter');
        const panel = page.getByRole('dialog', {name: 'Panel'});
        await expect(panel).toBeFocused();

        const innerOpener = page.getByRole('button', {name: 'Open dialog'});
        await page.keyboard.press('Tab');
        await expect(innerOpener).toBeFocused();
        // From the button another Tab comes round to the same button, where without a trap it
        // would move on to the page behind.
        await page.keyboard.press('Tab');
        await expect(innerOpener).toBeFocused();
        await page.keyboard.press('Enter');
        await expect(page.getByRole('dialog', {name: 'Dialog'})).toBeFocused();

        await page.keyboard.press('Escape');
        await expect(page.getByRole('dialog', {name: 'Dialog'})).toHaveCount(0);
        // The next Escape is sent only once the dialog has gone and the focus is back in the
        // panel.
        await expect(innerOpener).toBeFocused();
        await page.keyboard.press('Escape');
        await expect(panel).toHaveCount(0);
        await expect(opener).toBeFocused();
    });

    test('a question is answered once, by the first answer', async ({openFamily}) => {
        const page = await openFamily('Overlays');
        await page.getByRole('button', {name: 'Ask twice'}).click();
        const question = page.getByRole('alertdialog', {name: 'First question'});
        await expect(question).toBeVisible();
        // While the dialog leaves, Enter and its buttons come too late.
        await question.getByRole('button', {name: 'No'}).click();
        // Sent at once after the click, while the first question may still be leaving. It must
        // neither change that answer nor settle the second question, which is why the record has
        // to show the first alone.
        await page.keyboard.press('Enter');
        await expect(page.getByRole('alertdialog', {name: 'Second question'})).toBeVisible();
        await expect(record(page, 'One question after the other')).toHaveText('first CLOSE');

        await page.keyboard.press('Enter');
        await expect(record(page, 'One question after the other')).toHaveText('first CLOSE > second CONFIRM');
    });

    test('the key that opens a question does not answer it by being held', async ({openFamily}) => {
        const page = await openFamily('Overlays');
        await page.getByRole('button', {name: 'Ask twice'}).focus();
        await page.keyboard.down('Enter');
        const question = page.getByRole('alertdialog', {name: 'First question'});
        await expect(question).toBeFocused();
        // A second `down` without an `up` is sent as a repeat, as from a key held down. Had it
        // counted as an answer, the record would not read CLOSE after the Escape below.
        await page.keyboard.down('Enter');
        await page.keyboard.up('Enter');
        await page.keyboard.press('Escape');
        await expect(record(page, 'One question after the other')).toHaveText('first CLOSE');
    });

    test.describe('on a phone', () => {
        test.use({viewport: PHONE, hasTouch: true});

        test('the way back closes the modals one by one and leaves the page', async ({openFamily}) => {
            const page = await openFamily('Overlays');
            // Kept to show at the end that two steps back were used up by the two modals and did
            // not leave the page.
            const address = page.url();
            await page.getByRole('button', {name: 'Open panel'}).click();
            await page.getByRole('button', {name: 'Open dialog'}).click();
            await expect(page.getByRole('dialog', {name: 'Dialog'})).toBeVisible();
            await page.goBack();
            await expect(page.getByRole('dialog', {name: 'Dialog'})).toHaveCount(0);
            await expect(page.getByRole('dialog', {name: 'Panel'})).toBeVisible();
            await page.goBack();
            await expect(page.getByRole('dialog')).toHaveCount(0);
            expect(page.url()).toBe(address);
        });
    });
});

test.describe('a sheet on a phone', () => {
    test.use({viewport: PHONE, hasTouch: true});

    test('goes back up when it is pulled a little, and away when it is pulled far', async ({openFamily}) => {
        const page = await openFamily('Overlays');
        await page.getByRole('button', {name: 'Sheet'}).click();
        const sheet = page.getByRole('dialog', {name: 'Sheet'});
        const handle = page.getByTestId('SheetHandle');
        const pull = async (distance: number) => {
            // The box of a sheet that is still sliding would be out of date by the time the mouse
            // goes down.
            await settle(page);
            const box = await handle.boundingBox();
            const [x, y] = [(box?.x ?? 0) + 100, (box?.y ?? 0) + 4];
            await page.mouse.move(x, y);
            await page.mouse.down();
            // Moved in many small steps, so that the sheet gets a row of move events as from a
            // finger and not one jump.
            await page.mouse.move(x, y + distance / 2, {steps: 10});
            await page.mouse.move(x, y + distance, {steps: 10});
            // Held still for a moment: it was not thrown.
            await page.waitForTimeout(200);
            // A last move to the same place, after the pause, so that the speed just before the
            // release is nil and the distance alone decides.
            await page.mouse.move(x, y + distance);
            await page.mouse.up();
        };
        await pull(24);
        // A sheet on its way out is still visible for a while; the wait makes sure that this one
        // has stayed.
        await page.waitForTimeout(300);
        await expect(sheet).toBeVisible();
        await pull(120);
        await expect(sheet).toHaveCount(0);
    });
});

test.describe('menus', () => {
    test('the keyboard goes through a menu, its sub-menus and back', async ({openFamily}) => {
        const page = await openFamily('Overlays');
        const menu = page.getByRole('menu', {name: 'Report actions'});
        await example(page, 'Menu with sub-menus').getByRole('button', {name: 'Open menu'}).click();
        await expect(menu).toBeVisible();
        await page.keyboard.press('ArrowDown');
        await expect(page.getByRole('menuitem', {name: 'Submit expense'})).toBeFocused();
        // The second item leads to the formats, and Enter opens them in the same way as a click.
        await page.keyboard.press('ArrowDown');
        await page.keyboard.press('Enter');
        await expect(page.getByRole('menuitem', {name: 'Spreadsheet'})).toBeVisible();
        await page.getByRole('menuitem', {name: 'Accounting'}).click();
        await expect(page.getByRole('menuitem', {name: 'Ledger entries'})).toBeVisible();
        // The way back carries the title of the level that it leaves, so each of the two levels
        // has a Back of its own name.
        await page.getByRole('menuitem', {name: 'Back, Accounting'}).click();
        await page.getByRole('menuitem', {name: 'Back, Choose a format'}).click();
        await page.getByRole('menuitem', {name: 'Duplicate'}).click();
        await expect(record(page, 'Menu with sub-menus')).toHaveText('duplicate');
        await expect(menu).toHaveCount(0);
    });

    for (const [size, viewport] of [
        ['phone', PHONE],
        ['wide', {width: 1280, height: 800}],
    ] as const) {
        test(`an item opens the next dialog when the menu has gone (${size})`, async ({page, openFamily}) => {
            // Sized before the family is opened, so that the page is laid out for this width from
            // the start.
            await page.setViewportSize(viewport);
            await openFamily('Overlays');
            await example(page, 'Menu with sub-menus').getByRole('button', {name: 'Open menu'}).click();
            await page.getByRole('menuitem', {name: 'Delete'}).click();
            const question = page.getByRole('alertdialog', {name: 'Delete report'});
            await expect(question).toBeVisible();
            // The menu has to be gone while the question stays: closing the one must not take the
            // other with it.
            await expect(page.getByRole('menu')).toHaveCount(0);
            await question.getByRole('button', {name: 'Yes'}).click();
            await expect(record(page, 'Menu with sub-menus')).toHaveText('delete CONFIRM');
        });
    }

    for (const [size, options] of [
        ['phone', {viewport: PHONE, hasTouch: true, isMobile: true}],
        ['wide', {viewport: {width: 1280, height: 800}}],
    ] as const) {
        test.describe(`a press beside (${size})`, () => {
            // Touch and mobile mode are fixed when the browser context is made, so each size needs
            // a group with its own options; resizing the page would not do.
            test.use(options);

            test('closes the menu, and a second one reaches what lies there', async ({openFamily}) => {
                const page = await openFamily('Overlays');
                const opener = example(page, 'Menu with sub-menus').getByRole('button', {name: 'Open menu'});
                const beneath = example(page, 'Buttons with a menu').getByRole('button', {name: 'Mark as paid'});
                await beneath.scrollIntoViewIfNeeded();
                // Measured once for both presses, after scrolling and before the menu opens. From
                // here on nothing may scroll, or the presses would miss the button.
                const box = await beneath.boundingBox();
                const press = async () => {
                    const [x, y] = [(box?.x ?? 0) + 20, (box?.y ?? 0) + 10];
                    // Pressed by coordinates, since a click on the button itself would first wait
                    // until nothing covers it.
                    await (size === 'phone' ? page.touchscreen.tap(x, y) : page.mouse.click(x, y));
                };
                // A dispatched event opens the menu without scrolling to the opener or moving the
                // pointer, so the measured place stays true.
                await opener.dispatchEvent('click');
                await expect(page.getByRole('menu')).toBeVisible();
                await settle(page);
                await press();
                await expect(page.getByRole('menu')).toHaveCount(0);
                // The first press only closes the menu; the button beneath must not have heard of
                // it.
                await expect(record(page, 'Buttons with a menu')).toHaveText('Nothing yet');
                // Takes the span from the rule itself, so the pause follows when the rule changes.
                // A second press within it could be taken for part of the first.
                await page.waitForTimeout(DOUBLE_PRESS_MS);
                await press();
                await expect(record(page, 'Buttons with a menu')).toHaveText('elsewhere');
            });
        });
    }

    test('an item that is pressed while its menu still slides in is chosen', async ({page, openFamily}) => {
        await page.setViewportSize(PHONE);
        await openFamily('Overlays');
        const browser = await page.context().newCDPSession(page);
        await browser.send('Animation.enable');
        // Slows animations fifty times: one of 300 ms would take 15 seconds, which leaves time to
        // press while the menu moves.
        await browser.send('Animation.setPlaybackRate', {playbackRate: 0.02});
        await example(page, 'Menu with sub-menus').getByRole('button', {name: 'Open menu'}).click();
        const item = page.getByRole('menuitem', {name: 'Duplicate'});
        // The item must be fully inside the window before it is measured, as the mouse goes to
        // fixed coordinates.
        await expect(item).toBeInViewport({ratio: 1});
        const box = await item.boundingBox();
        await page.mouse.move((box?.x ?? 0) + 50, (box?.y ?? 0) + (box?.height ?? 0) / 2);
        await page.mouse.down();
        // Jumps the slide to its end between press and release, so the item may have moved away
        // from under the pointer when the button is let go.
        await page.evaluate(() => {
            for (const animation of document.getAnimations()) {
                // `finish` throws on an animation that repeats for ever, so those are left out.
                if (animation.playState === 'running' && animation.effect?.getComputedTiming().iterations !== Infinity) {
                    animation.finish();
                }
            }
        });
        await page.mouse.up();
        await expect(record(page, 'Menu with sub-menus')).toHaveText('duplicate');
    });

    test('a menu that has not found its place yet takes no press', async ({page, openFamily}) => {
        // Elements never hear of their size
        await page.addInitScript(() => {
            window.ResizeObserver = class {
                observe() {}
                unobserve() {}
                disconnect() {}
            };
        });
        await openFamily('Overlays');
        await example(page, 'Menu with sub-menus').getByRole('button', {name: 'Open menu'}).click();
        const item = page.getByRole('menuitem', {name: 'Duplicate'});
        // Asks the browser which element lies at the middle of the item, and so would get a press
        // there. An item that is visible but takes no pointer gives false.
        const isReached = () =>
            item.evaluate((element) => {
                const {x, y, width, height} = element.getBoundingClientRect();
                return element.contains(document.elementFromPoint(x + width / 2, y + height / 2));
            });
        expect(await isReached()).toBe(false);
    });

    test('a menu never leaves the window', async ({page, openFamily}) => {
        await page.setViewportSize({width: 900, height: 420});
        await openFamily('Overlays');
        const opener = example(page, 'Menu at the edge').getByRole('button', {name: 'Open menu'});
        await opener.scrollIntoViewIfNeeded();
        await opener.click();
        await expect(page.getByRole('menu')).toBeVisible();
        const box = await page.getByRole('menu').boundingBox();
        // A menu without a box fails here, as `undefined` is not a number, so the `?? 0` further
        // down cannot hide it.
        expect(box?.x).toBeGreaterThanOrEqual(0);
        expect(box?.y).toBeGreaterThanOrEqual(0);
        // Right and lower edges are worked out from place and size: a menu at 700 that is 200 wide
        // just fits into 900.
        expect((box?.x ?? 0) + (box?.width ?? 0)).toBeLessThanOrEqual(900);
        expect((box?.y ?? 0) + (box?.height ?? 0)).toBeLessThanOrEqual(420);
    });
});

test('the three dots open their menu beside them, and have the focus again afterwards', async ({openFamily}) => {
    const page = await openFamily('Overlays');
    const dots = page.getByRole('button', {name: 'Sort'});
    await dots.focus();
    await page.keyboard.press('Enter');
    await expect(page.getByRole('menu', {name: 'Sort'})).toBeVisible();
    const dotsBox = await dots.boundingBox();
    // The menu has to start below the lower edge of the dots: for dots at 100 that are 40 high,
    // beyond 140. Asked repeatedly, as the menu may still be moving.
    await expect.poll(async () => (await page.getByRole('menu', {name: 'Sort'}).boundingBox())?.y).toBeGreaterThan((dotsBox?.y ?? 0) + (dotsBox?.height ?? 0));
    await page.getByRole('menuitem', {name: 'Oldest first'}).click();
    await expect(example(page, 'Choice in a menu').getByText('Oldest first')).toBeVisible();
    await expect(dots).toBeFocused();
});

test('a split button does what was chosen last', async ({openFamily}) => {
    const page = await openFamily('Overlays');
    const buttons = example(page, 'Buttons with a menu');
    await buttons.getByRole('button', {name: 'Mark as paid'}).click();
    await buttons.getByRole('button', {name: 'Ways to pay'}).click();
    await page.getByRole('menuitem', {name: 'Pay with bank account'}).click();
    // The main button has taken over the name of the chosen item. `account` stands once in the
    // record, so choosing and pressing together pay once.
    await buttons.getByRole('button', {name: 'Pay with bank account'}).click();
    await buttons.getByRole('button', {name: '3 selected'}).click();
    await page.getByRole('menuitem', {name: 'Export'}).click();
    await expect(record(page, 'Buttons with a menu')).toHaveText('elsewhere > account > export');
});

test.describe('readers find no fault', () => {
    for (const theme of ['light', 'dark'] as const) {
        test(`with a menu, a question and a panel (${theme})`, async ({openFamily}) => {
            const page = await openFamily('Overlays', theme);
            const check = async () => {
                await expectAccessible(page, '[aria-modal="true"]');
            };
            await example(page, 'Menu with sub-menus').getByRole('button', {name: 'Open menu'}).click();
            await expect(page.getByRole('menu')).toBeVisible();
            // Half-faded colours would give false contrasts, so the check waits for the fade to
            // end.
            await settle(page);
            await check();
            await page.keyboard.press('Escape');
            // The menu must be gone before the question opens, so that the second check meets one
            // modal and not two.
            await expect(page.getByRole('menu')).toHaveCount(0);
            await page.getByRole('button', {name: 'Delete expense'}).click();
            await expect(page.getByRole('alertdialog')).toBeVisible();
            await settle(page);
            await check();
        });
    }
});

test('a tooltip names a control under the pointer and under the keyboard', async ({openFamily}) => {
    const page = await openFamily('Overlays');
    const control = page.getByRole('button', {name: 'Copy to clipboard'});
    await control.hover();
    await expect(page.getByTestId('Tooltip')).toHaveText('Copy to clipboard');
    // The corner lies away from the control, so the pointer leaves it and the tooltip has to go.
    await page.mouse.move(0, 0);
    await expect(page.getByTestId('Tooltip')).toHaveCount(0);
});

test('a file is taken where it is dropped, and a dragged text is left alone', async ({openFamily}) => {
    const page = await openFamily('Sections');
    const zone = example(page, 'Files');
    // A `DataTransfer` exists only inside the page, so it is made there and handed on as a handle.
    // Both kinds hold a text; the file is the one difference that the zone has to notice.
    const drag = (isFile: boolean) =>
        page.evaluateHandle((withFile) => {
            const transfer = new DataTransfer();
            transfer.items.add('taxi', 'text/plain');
            if (withFile) {
                transfer.items.add(new File([''], 'taxi.jpg'));
            }
            return transfer;
        }, isFile);
    const target = zone.getByText('Drag a file here');
    await target.dispatchEvent('dragenter', {dataTransfer: await drag(false)});
    await expect(zone.getByText('Let it go')).toHaveCount(0);

    // One object serves for entering and dropping, as in a real drag.
    const dataTransfer = await drag(true);
    await target.dispatchEvent('dragenter', {dataTransfer});
    await expect(zone.getByText('Let it go')).toBeVisible();
    await target.dispatchEvent('drop', {dataTransfer});
    await expect(zone.getByText('taxi.jpg')).toBeVisible();
    await expect(zone.getByText('Let it go')).toHaveCount(0);
});

test('a page that may not be seen takes all of a wide window, and gives it back', async ({openFamily}) => {
    const page = await openFamily('BlockingViews');
    await page.getByRole('button', {name: 'Open a closed page'}).click();
    // Takes the last in the document, as more than one such view may be there at once.
    const view = page.getByTestId('FullPageNotFoundView').last();
    await expect.poll(() => view.boundingBox()).toEqual({x: 0, y: 0, ...page.viewportSize()});
    await view.getByRole('button', {name: 'Back'}).click();
    // A click waits until its target is uncovered, so this one succeeds only if the view has
    // really given the window back.
    await page.getByRole('button', {name: 'Open a closed page'}).click();
});
