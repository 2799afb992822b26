/*
 * Feeds spreadsheets to the import pages of categories, members, allowances and tags, and compares
 * the result with the server's store. Small helpers build on one another: one chooses a file, one
 * sends it and waits for the list to return, and one opens the import first. Most journeys also
 * download a list and import it unchanged, which must leave the stored data equal. Others lead
 * through a broken file, a missing column, levels of tags and people without a role.
 */
import {readFileSync} from 'node:fs';
import type {Page} from '@playwright/test';
import {ACCOUNTANT, BAKERY_ID} from '../../../server/demo/areas/coding';
import {FESTIVAL_ID} from '../../../server/demo/festival';
import {KORUNDKEYS} from '../../../src/KORUNDKEYS';
import {memberKey} from '../../../src/korund/types';
import {buildExportedWorkbook, buildOfficeWorkbook, buildText, toUTF16, toWindows1252} from '../../spreadsheets/files';
import {expectAccessible} from '../accessibility';
import {type App, describeSizes, expect, test} from '../app';

/**
 * Values that are easily spoilt: a colon, an umlaut, a percent sign with a slash, a code whose
 * leading zeros a number would lose, an empty code, and a name that every plain JavaScript object
 * already has as a property.
 */
const CELLS = [
    ['Category', 'GL Code', 'Enabled'],
    ['Zürich: Reise', '4000', 'true'],
    ['50% a/b', '0042', 'false'],
    ['constructor', '', 'true'],
];

/**
 * Each file has its own format or encoding and its own names, so a missing name tells which file
 * was misread. The separators differ too: a semicolon in one, a tab in another.
 */
const FILES: ReadonlyArray<readonly [name: string, content: Uint8Array | string]> = [
    ['office.xlsx', buildOfficeWorkbook(CELLS)],
    ['export.xlsx', buildExportedWorkbook([['Category'], ['Flour & sugar']])],
    [
        'old.csv',
        toWindows1252(
            buildText(
                [
                    ['Category', 'GL Code'],
                    ['Märkte', '77'],
                ],
                ';',
            ),
        ),
    ],
    ['wide.tsv', toUTF16(buildText([['Category'], ['Kuchen für zwei']], '\t'))],
];

async function chooseFile(page: Page, name: string, content: Uint8Array | string): Promise<void> {
    // The wait begins before the click, or the chooser could open unnoticed.
    const chooser = page.waitForEvent('filechooser');
    await page.getByRole('button', {name: 'Choose file'}).click();
    // The type is left empty, so the page has only the name and the content to go by. A string
    // becomes UTF-8, while bytes are passed on as they are.
    await (await chooser).setFiles({name, mimeType: '', buffer: Buffer.from(content)});
}

async function openImport(page: Page): Promise<void> {
    await page.getByRole('button', {name: 'More', exact: true}).click();
    await page.getByRole('menuitem', {name: 'Import spreadsheet'}).click();
}

/**
 * Starts on an open import page whose columns are recognized without help; other files need the
 * single steps. The pattern accepts "Import 1 row" as well as "Import 1,204 rows".
 */
async function sendFile(page: Page, name: string, content: Uint8Array | string): Promise<void> {
    await chooseFile(page, name, content);
    await page.getByRole('button', {name: /^Import [\d,]+ rows?$/}).click();
    await expect(page.getByRole('alertdialog', {name: 'Import successful'})).toBeVisible();
    await page.getByRole('button', {name: 'Got it'}).click();
    // Only with the list back on the page can the next import be opened, as callers send files one
    // after another.
    await expect(page.getByRole('button', {name: 'More', exact: true})).toBeVisible();
}

async function importFile(page: Page, name: string, content: Uint8Array | string): Promise<void> {
    await openImport(page);
    await sendFile(page, name, content);
}

async function downloadList(page: Page): Promise<Buffer> {
    const download = page.waitForEvent('download');
    await page.getByRole('button', {name: 'More', exact: true}).click();
    await page.getByRole('menuitem', {name: 'Download CSV'}).click();
    // The path is known once the download has finished, so the file is complete when it is read.
    return readFileSync(await (await download).path());
}

const readCategories = ({server}: App) => server.services.store.get(memberKey(KORUNDKEYS.COLLECTION.POLICY_CATEGORIES, BAKERY_ID));

describeSizes('categories from a spreadsheet', () => {
    test('come from the files of several programs, and a downloaded list changes nothing', async ({app}) => {
        const {page} = app;
        await app.signIn(ACCOUNTANT, `workspaces/${BAKERY_ID}/categories`);
        for (const [name, content] of FILES) {
            await importFile(page, name, content);
        }
        await expect(page.getByTestId('WorkspaceCategoriesPage').getByText('50% a/b', {exact: true})).toBeVisible();
        const names = ['Zürich: Reise', '50% a/b', 'constructor', 'Flour & sugar', 'Märkte', 'Kuchen für zwei'];
        // All six names must be there after the last file, so each import adds to the list and
        // replaces nothing. Other categories may be there as well.
        expect(Object.keys(readCategories(app) ?? {})).toEqual(expect.arrayContaining(names));
        const before = readCategories(app);
        // The argument is awaited first, so the download is done before the import opens the same
        // menu.
        await importFile(page, 'Categories.csv', await downloadList(page));
        expect(readCategories(app)).toEqual(before);
    });

    test('wait until the file is right', async ({app}) => {
        const {page} = app;
        await app.signIn(ACCOUNTANT, `workspaces/${BAKERY_ID}/categories`);
        await openImport(page);
        await expectAccessible(page);
        // Begins with the signature of a zip archive, which an .xlsx file is, but nothing that can
        // be unpacked follows.
        await chooseFile(page, 'broken.xlsx', 'PK\x03\x04 nothing');
        await expect(page.getByText("We can't read this file.")).toBeVisible();
        // Closing the message leaves the import page open, so another file can be chosen right
        // away.
        await page.getByTestId('ConfirmModal-confirm').click();
        // The first line holds the headings, which leaves one row. "What" isn't recognized as the
        // name, so that column has to be assigned by hand.
        await chooseFile(page, 'codes.csv', 'What,GL Code\nBread,1\n');
        await expectAccessible(page);
        await page.getByRole('button', {name: 'Import 1 row'}).click();
        await expect(page.getByText(/required field \("Name"\)/)).toBeVisible();
        await page.getByRole('group', {name: 'Column A'}).getByRole('button').click();
        await page.getByRole('menuitem', {name: 'Name'}).click();
        // The same file goes through now, without being chosen again.
        await page.getByRole('button', {name: 'Import 1 row'}).click();
        await page.getByRole('button', {name: 'Got it'}).click();
        await expect(page.getByTestId('WorkspaceCategoriesPage').getByText('Bread', {exact: true})).toBeVisible();
    });
});

test('downloaded members and allowances change nothing when they are imported again', async ({app}) => {
    const {page, server} = app;
    // Both lists are compared through the whole workspace record, so an import that changed
    // anything else in it would fail too.
    const readWorkspace = () => server.services.store.get(memberKey(KORUNDKEYS.COLLECTION.POLICY, FESTIVAL_ID));
    await app.signIn('maya@example.com');
    for (const list of ['members', 'per-diem']) {
        await app.open(`workspaces/${FESTIVAL_ID}/${list}`);
        const before = readWorkspace();
        await importFile(page, `${list}.csv`, await downloadList(page));
        expect(readWorkspace()).toEqual(before);
    }
});

test('tags come as one list and as levels, and new people get a role', async ({app}) => {
    const {page, server} = app;
    const readTagLists = () => server.services.store.get(memberKey(KORUNDKEYS.COLLECTION.POLICY_TAGS, BAKERY_ID)) ?? {};
    await app.signIn(ACCOUNTANT, `workspaces/${BAKERY_ID}/tags`);
    const before = readTagLists();
    // Downloaded before the import is opened, since the menu with the download belongs to the list
    // page.
    const file = await downloadList(page);
    await openImport(page);
    await page.getByRole('button', {name: /^One list of tags/}).click();
    // The import is already open and its kind chosen, so only the sending is left to do.
    await sendFile(page, 'Tags.csv', file);
    expect(readTagLists()).toEqual(before);

    await openImport(page);
    await page.getByRole('button', {name: /^Several levels of tags/}).click();
    // Importing levels removes the tags that are there, so it has to be agreed to first.
    await page.getByRole('button', {name: 'Delete tags and continue'}).click();
    // Each column becomes a level named by its heading, here Town and Stall, and two rows remain
    // below the headings.
    await chooseFile(page, 'levels.tsv', 'Town\tStall\nBern\tNorth\nBasel\tSouth\n');
    await page.getByRole('button', {name: 'Next', exact: true}).click();
    await page.getByRole('button', {name: 'Import 2 rows'}).click();
    await page.getByRole('button', {name: 'Got it'}).click();
    await expect(page.getByTestId('WorkspaceTagsPage').getByText('Stall', {exact: true})).toBeVisible();

    await app.open(`workspaces/${BAKERY_ID}/members`);
    await openImport(page);
    // The first person has no role and the second is an admin. The gap brings up a page for
    // confirming the details before anybody is added.
    await chooseFile(page, 'people.csv', 'Email,Role\nanton@example.com,\nberta@example.com,admin\n');
    await page.getByRole('button', {name: 'Import 2 rows'}).click();
    await expect(page.getByText(/^Please confirm the details below/)).toBeVisible();
    // The button has the same name as the one pressed before, so it is looked for on the
    // confirmation page only.
    await page.getByTestId('ImportedMembersConfirmationPage').getByRole('button', {name: 'Import 2 rows'}).click();
    await page.getByRole('button', {name: 'Got it'}).click();
    await expect(page.getByTestId('WorkspaceMembersPage').getByText('anton@example.com').first()).toBeVisible();
});
