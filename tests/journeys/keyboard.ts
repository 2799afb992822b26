import {expect, type Locator} from '@playwright/test';

/** Goes on with one key until this has the focus. */
export async function reach(target: Locator, key = 'Tab'): Promise<void> {
    await expect(target).toBeVisible();
    await expect(async () => {
        await target.page().keyboard.press(key);
        await expect(target).toBeFocused({timeout: 50});
    }).toPass({intervals: [0]});
}

export async function pressKeyOn(target: Locator, key = 'Enter'): Promise<void> {
    await reach(target);
    await target.page().keyboard.press(key);
}
