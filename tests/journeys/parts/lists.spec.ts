/*
 * Tests long lists and a table by what is focused, chosen and in sight. The long list renders only
 * part of its rows, so a count of 0 can mean that a row is scrolled far away. While someone types,
 * the search field keeps the real focus and the arrow keys merely mark a row; after Tab the row
 * itself is focused.
 */
import type {Locator} from '@playwright/test';
import {expect, test} from '../gallery';

const getOutlineWidth = (row: Locator) =>
    row.evaluate((element) => {
        // An outline with the style `none` is not drawn, whatever width is reported, so it counts
        // as 0. A drawn one of `2px` gives 2.
        const {outlineStyle, outlineWidth} = getComputedStyle(element);
        return outlineStyle === 'none' ? 0 : Number.parseFloat(outlineWidth);
    });

test('a row of a long list is found and chosen by keyboard alone', async ({openFamily, page}) => {
    await openFamily('LongList');
    await expect(page.getByTestId('selection-list-text-input')).toBeFocused();
    await page.keyboard.type('hotel in jessop');
    const rows = page.getByRole('option');
    await expect(rows.first()).toHaveText('Hotel in Jessop 50');
    await page.keyboard.press('ArrowDown');
    await page.keyboard.press('ArrowDown');
    await page.keyboard.press('Enter');
    await expect(page.getByRole('option', {selected: true})).toHaveText('Hotel in Jessop 190');

    // The choice stays when the search is emptied, and the end of the list is one key away.
    await page.getByTestId('selection-list-text-input').fill('');
    // From the top, one step up wraps round to the last row.
    await page.keyboard.press('ArrowUp');
    await expect(page.getByRole('option', {name: /10000$/})).toBeInViewport();
});

for (const key of ['8000', '9999']) {
    test(`a long list opens with its chosen row in sight: ${key}`, async ({openFamily, page}) => {
        await openFamily(`LongList&chosen=${key}`);
        // By then the rows have been measured.
        await expect(page.getByTestId('selection-list-text-input')).toBeFocused();
        // A little less than the whole row is asked for, so that a fraction of a pixel cut off at
        // the edge does not fail the test.
        await expect(page.getByRole('option', {selected: true})).toBeInViewport({ratio: 0.95});
    });
}

test('the focused row is marked only once the keys are used, and does not hold on to the keyboard', async ({openFamily, page}) => {
    await openFamily('LongList&chosen=3');
    const field = page.getByTestId('selection-list-text-input');
    const rows = page.getByRole('option');
    await expect(field).toBeFocused();
    // The list starts at its chosen row, index 3, without an outline; the first ArrowDown moves to
    // index 4 and draws one there.
    expect(await getOutlineWidth(rows.nth(3))).toBe(0);
    await page.keyboard.press('ArrowDown');
    await expect.poll(() => getOutlineWidth(rows.nth(4))).toBe(2);
    await expect(field).toBeFocused();

    await page.keyboard.press('Shift+Tab');
    await expect(field).not.toBeFocused();
    await expect(rows.nth(4)).not.toBeFocused();
});

test('scrolling back towards the focused row does not jump to it', async ({openFamily, page}) => {
    await openFamily('LongList');
    await expect(page.getByTestId('selection-list-text-input')).toBeFocused();
    await page.keyboard.press('Tab');
    await page.keyboard.press('ArrowDown');
    const row = page.getByRole('option', {name: 'Taxi in Brackwater 2', exact: true});
    await expect(row).toBeFocused();

    const viewport = page.getByRole('listbox').locator('../..');
    const scrollTo = (top: number) =>
        viewport.evaluate((element, position) => {
            element.scrollTop = position;
        }, top);
    // Far enough down, the row is taken out of the document. At 300 it is back but still above the
    // visible part, where focusing it again would scroll the list to it.
    await scrollTo(5000);
    await expect(row).toHaveCount(0);
    await scrollTo(300);
    await expect(row).toHaveCount(1);
    await expect(row).not.toBeInViewport();
});

test('a table is filtered, searched and sorted', async ({openFamily, page}) => {
    await openFamily('Tables');
    const table = page.getByTestId('Example-Cards');
    // Matches only texts that are an amount and nothing else. Compared with an array, their number
    // and order both count.
    const limits = table.getByText(/^\$\d+$/);
    await table.getByTestId('table-filter-Status').click();
    await page.getByRole('option', {name: 'Active', exact: true}).click();
    await page.getByRole('button', {name: 'Apply'}).click();
    await expect(table.getByTestId('table-filter-Status')).toHaveText('Active');
    await table.getByTestId('table-header-limit').click();
    await expect(limits).toHaveText(['$8000', '$5000', '$2500']);
    // The blanks around the name have to be ignored for the row to be found.
    await table.getByLabel('Find card').fill(' mei ');
    await expect(limits).toHaveText(['$8000']);
});
