import type {Page} from '@playwright/test';
import {expect, test} from '../gallery';

const PHONE = {width: 390, height: 844};

const calendar = (page: Page) => page.getByTestId('date-picker-calendar');

test.describe('dates', () => {
    for (const [size, viewport] of [['phone', PHONE] as const, ['wide', {width: 1280, height: 800}] as const]) {
        test(`a day across the end of a month (${size})`, async ({openFamily, page}) => {
            await page.setViewportSize(viewport);
            await openFamily('DatesAndTimes');
            const field = page.getByTestId('date');
            await field.click({force: true});
            await expect(calendar(page).getByTestId('calendar-title')).toHaveText('March 2026');
            await expect(calendar(page).getByRole('button', {name: '17', exact: true})).toHaveAttribute('aria-pressed', 'true');

            await calendar(page).getByTestId('next-month-arrow').click();
            await expect(calendar(page).getByTestId('calendar-title')).toHaveText('April 2026');
            await expect(calendar(page).getByRole('button', {name: '31', exact: true})).toHaveCount(0);
            await calendar(page).getByRole('button', {name: '1', exact: true}).click();
            await expect(calendar(page)).toHaveCount(0);
            await expect(field).toHaveValue('Apr 1, 2026');
        });
    }

    test('by keyboard: opening, another year, and emptying the field', async ({openFamily, page}) => {
        await openFamily('DatesAndTimes');
        const field = page.getByTestId('date');
        await field.focus();
        await page.keyboard.press('Enter');
        await calendar(page).getByTestId('calendar-year-button').press('Enter');

        const years = page.getByRole('dialog', {name: 'Year'});
        await expect(years.getByRole('option', {name: '2026', selected: true})).toBeVisible();
        await years.getByTestId('selection-list-text-input').pressSequentially('2x027');
        await expect(years.getByRole('option')).toHaveText(['2027']);
        await page.keyboard.press('Enter');
        await expect(years).toHaveCount(0);
        await expect(calendar(page).getByTestId('calendar-title')).toHaveText('March 2027');
        await calendar(page).getByRole('button', {name: '31', exact: true}).press('Enter');
        await expect(field).toHaveValue('Mar 31, 2027');

        await page.getByRole('button', {name: 'Clear'}).first().click();
        await expect(field).toHaveValue('');
    });
});

test('a day is typed as people write it, over the field and over its open calendar', async ({openFamily, page}) => {
    await openFamily('DatesAndTimes');
    const field = page.getByTestId('date');
    await field.focus();
    await page.keyboard.type('12/24/2026');
    await expect(field).toHaveValue('12/24/2026');
    await page.keyboard.press('Enter');
    await expect(field).toHaveValue('Dec 24, 2026');
    await expect(calendar(page)).toHaveCount(0);

    await field.click({force: true});
    await expect(calendar(page).getByTestId('calendar-title')).toHaveText('December 2026');
    await page.keyboard.type('1.2.2027');
    await page.keyboard.press('Enter');
    await expect(calendar(page)).toHaveCount(0);
    await expect(field).toHaveValue('Feb 1, 2027');

    await field.focus();
    await page.keyboard.type('2/30/2027');
    await page.keyboard.press('Tab');
    await expect(page.getByText('Please select a valid date.')).toBeVisible();
    await expect(field).toHaveValue('2/30/2027');
});

test('the arrow keys lead through the days, on into the next month, and the Tab key goes on after the field', async ({openFamily, page}) => {
    await openFamily('DatesAndTimes');
    const field = page.getByTestId('date');
    await field.focus();
    await page.keyboard.press('Enter');
    await calendar(page).getByRole('button', {name: '30', exact: true}).focus();
    for (const key of ['ArrowRight', 'ArrowDown', 'ArrowLeft']) {
        await page.keyboard.press(key);
    }
    await expect(calendar(page).getByTestId('calendar-title')).toHaveText('April 2026');
    await expect(calendar(page).getByRole('button', {name: '6', exact: true})).toBeFocused();
    await page.keyboard.press('Enter');
    await expect(field).toHaveValue('Apr 6, 2026');
    await expect(calendar(page)).toHaveCount(0);
    await page.keyboard.press('Tab');
    await expect(page.getByRole('button', {name: 'Clear'}).first()).toBeFocused();
});

test('a time is typed over, digit by digit', async ({openFamily, page}) => {
    await openFamily('DatesAndTimes');
    const [hour, minute] = [page.getByTestId('time-picker-hour').first(), page.getByTestId('time-picker-minute').first()];
    await hour.click();
    await hour.press('Home');
    // 1 takes the first place, 4 the second: 14 is 2 in the afternoon, and the minutes follow.
    await page.keyboard.type('14');
    await expect(hour).toHaveValue('02');
    await expect(minute).toBeFocused();
    await page.keyboard.type('45');
    await expect(minute).toHaveValue('45');
    await page.keyboard.press('Backspace');
    await expect(minute).toHaveValue('40');
    await page.keyboard.press('Enter');
    await expect(page.getByTestId('chosen-time').first()).toHaveText('02:40 PM');
});

test('a tab opens its page', async ({openFamily, page}) => {
    await openFamily('Tabs');
    await page.getByTestId('distance').click();
    await expect(page.getByText('The page "distance"')).toBeInViewport();
    await expect(page.getByTestId('distance')).toHaveAttribute('aria-selected', 'true');
    await expect(page.getByText('The page "manual"')).not.toBeInViewport();
});

test('a picture is moved, turned and cut', async ({openFamily, page}) => {
    await openFamily('AvatarPicker');
    await page.getByTestId('open-crop').click();
    const panel = page.getByRole('dialog', {name: 'Edit photo'});
    const slider = panel.getByRole('slider');
    // In its middle.
    await slider.click({delay: 100});
    await expect(slider).toHaveAttribute('aria-valuenow', '50');
    await slider.press('ArrowRight');
    await expect(slider).toHaveAttribute('aria-valuenow', '55');
    await panel.getByTestId('avatar-crop-knob').hover();
    await page.mouse.down();
    await page.mouse.move(0, 0, {steps: 20});
    await page.mouse.up();
    await expect(slider).toHaveAttribute('aria-valuenow', '0');
    await panel.getByTestId('avatar-crop-rotate').click();
    const save = panel.getByRole('button', {name: 'Save'});
    await expect(save).toBeEnabled();
    await save.click();
    await expect(panel).toHaveCount(0);
    await expect(page.locator('img[src^="blob:"]').first()).toBeVisible();
});
