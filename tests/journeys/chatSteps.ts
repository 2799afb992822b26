/*
 * Shared steps for chat tests: finding the message box and rows, sending, using a message's menu
 * and starting a chat. The larger steps build on the smaller ones.
 */
import type {Page} from '@playwright/test';
import {expect} from './app';

export const getBox = (page: Page) => page.getByRole('textbox', {name: 'Message', exact: true}).last();
export const getRow = (page: Page, text: string) => page.getByRole('article').filter({hasText: text});

/**
 * Pass `shown` when the sent text is displayed differently, since the row is looked up by
 * displayed text.
 */
export async function say(page: Page, text: string, shown = text) {
    await getBox(page).fill(text);
    await page.getByRole('button', {name: 'Send', exact: true}).last().click();
    await expect(getRow(page, shown)).toBeVisible();
}

export async function openMenu(page: Page, text: string) {
    // A dialog that is still closing could take the right click, so wait until none is left.
    await expect(page.getByRole('dialog')).toHaveCount(0);
    await getRow(page, text).getByText(text).click({button: 'right'});
}

export async function choose(page: Page, text: string, entry: string) {
    await openMenu(page, text);
    await page.getByRole('menuitem', {name: entry}).click();
}

export async function chooseToCreate(page: Page, entry: string) {
    await page.getByTestId('floating-action-button').click();
    await page.getByRole('menuitem', {name: entry}).click();
}

export async function startChat(page: Page, login: string) {
    await chooseToCreate(page, 'Start chat');
    const picker = page.getByTestId('NewChatSelectorPage');
    await picker.getByLabel('Name, email, or phone number').first().fill(login);
    await picker.getByRole('option', {name: login}).click();
    await expect(picker).toHaveCount(0);
    await expect(page.getByTestId('HeaderView').last()).toContainText(login.replace(/@.*/, ''), {ignoreCase: true});
}
