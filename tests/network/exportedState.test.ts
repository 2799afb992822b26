/*
 * Fills a device with the records of a whole account, masks them, and looks for readable text in
 * what is left. `findSentences` walks through the records and lists texts with blanks in them,
 * together with their paths, so that a failure names the field. Single words escape it, so the
 * names and logins of the demo people are searched for separately in the JSON text.
 */
import {CONST} from '@/CONST';
import {isRecord} from '@/common/isRecord';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {maskKorundState} from '@/libs/services/ExportKorundState/maskKorundState';
import {DEMO_PEOPLE} from '../../server/demo/people';
import {setUpTestWorld} from './testWorld';

const world = setUpTestWorld(() => ({}));

/** Names that are the same for everybody. */
const OWN_TEXTS = ['Per Diem International', 'Default Rate', CONST.LEDGERRA_CARD.BANK];

/** Texts of more than one word, with the way to them. IDs, times and states have no blanks. */
function findSentences(value: unknown, path: string): string[] {
    if (typeof value === 'string') {
        return /\S\s+\S/.test(value) && !/^\d{4}-\d\d-\d\d \d\d:/.test(value) && !OWN_TEXTS.includes(value) ? [`${path}: ${value}`] : [];
    }
    const entries = Array.isArray(value) ? value.map((item, index) => [String(index), item] as const) : isRecord(value) ? Object.entries(value) : [];
    // Field names are looked at as well as values, since a record may be keyed by a text.
    return entries.flatMap(([field, content]) => [
        ...(/\s/.test(field.replace(CONST.LEDGERRA_CARD.BANK, '')) ? [`${path} has "${field}"`] : []),
        ...findSentences(content, `${path}.${field}`),
    ]);
}

test('in the masked state of a whole account nobody can read what was written, or who it was', async () => {
    const maya = await world.signIn('maya');
    for (const {reportID} of Object.values(maya.app.Korund.getAll(KORUNDKEYS.COLLECTION.REPORT))) {
        maya.app.api.write(maya.app.WRITE_COMMANDS.OPEN_REPORT, {reportID});
    }
    await world.settle();
    const {[KORUNDKEYS.CURRENCY_LIST]: _names, ...records} = await maya.readRecords();
    const masked = maskKorundState(records, true);

    // Shows that the search finds plenty before masking; otherwise the empty list below would
    // prove nothing.
    expect(findSentences(records, '').length).toBeGreaterThan(100);
    // A new field with a text of people belongs into `ExportKorundState/fields.ts`.
    expect(findSentences(masked, '')).toEqual([]);
    const text = JSON.stringify(masked);
    expect(DEMO_PEOPLE.flatMap(({login, firstName, lastName}) => [login, firstName, lastName]).filter((name) => text.includes(name))).toEqual([]);
});
