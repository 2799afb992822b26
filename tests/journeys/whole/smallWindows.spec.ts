/*
 * Checks on a phone-sized touch screen that fields and buttons stay reachable when height is
 * short. A smaller viewport stands for an open keyboard, so no real one is needed.
 */
import type {Locator} from '@playwright/test';
import {expect, test} from '../app';

const MAYA = 'maya@example.com';
const PHONE = {width: 390, height: 844};
const WITH_KEYBOARD = {width: 390, height: 450};
/** A small phone, without what its browser takes. */
const SMALL_PHONE = {width: 375, height: 547};

test.use({viewport: PHONE, hasTouch: true, isMobile: true});

/**
 * A ratio of 1 asks for the whole control; one cut off at the edge fails.
 */
const expectWhole = (control: Locator) => expect(control).toBeInViewport({ratio: 1});

test('the button that one needs stays in sight above a keyboard and on a small phone', async ({app}) => {
    const {page} = app;
    await app.signIn(MAYA, 'search');
    await page.getByRole('button', {name: /^From/}).first().click();
    const field = page.getByRole('dialog').getByRole('textbox');
    await field.focus();
    // Focus comes first, as with a real keyboard; then the height shrinks from 844 to 450.
    await page.setViewportSize(WITH_KEYBOARD);
    await expectWhole(field);
    await expectWhole(page.getByRole('button', {name: 'Apply'}));
    await expectWhole(page.getByRole('button', {name: 'Reset'}));

    await page.setViewportSize(SMALL_PHONE);
    await app.open('home');
    await page.getByTestId('floating-action-button').click();
    await page.getByRole('menuitem', {name: 'Create expense'}).click();
    await expectWhole(page.getByRole('button', {name: '0', exact: true}));
    await expectWhole(page.getByTestId('next-button'));
});
