/*
 * Runs the validation of the debug page over each report, action, expense and violation that one
 * account holds after its reports have been opened, and expects no errors. The records come from
 * the device's store as they are, so one with a field that the validation doesn't accept makes the
 * test fail and prints the errors.
 */
import {CONST} from '@/CONST';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {translateLocal} from '@/libs/text/Localize';
import type {FormType} from '@/pages/debug/DebugUtils/fields';
import {findDraftErrors} from '@/pages/debug/DebugUtils/validate';
import {setUpTestWorld} from './testWorld';

const {REPORT, REPORT_ACTION, TRANSACTION, TRANSACTION_VIOLATION} = CONST.DEBUG.FORMS;
const {COLLECTION} = KORUNDKEYS;
const world = setUpTestWorld(() => ({}));

test('no record of a whole account stops somebody from changing a field of it', async () => {
    const maya = await world.signIn('maya');
    const {Korund, api, WRITE_COMMANDS} = maya.app;
    for (const {reportID} of Object.values(Korund.getAll(COLLECTION.REPORT))) {
        api.write(WRITE_COMMANDS.OPEN_REPORT, {reportID});
    }
    await world.settle();
    const records: Record<FormType, object[]> = {
        [REPORT]: Object.values(Korund.getAll(COLLECTION.REPORT)),
        [REPORT_ACTION]: Object.values(Korund.getAll(COLLECTION.REPORT_ACTIONS)).flatMap((actions) => Object.values(actions)),
        [TRANSACTION]: Object.values(Korund.getAll(COLLECTION.TRANSACTION)),
        [TRANSACTION_VIOLATION]: Object.values(Korund.getAll(COLLECTION.TRANSACTION_VIOLATIONS)).flat(),
    };
    for (const [formType, ones] of Object.entries(records)) {
        // Without this, a form with no records would pass, as there would be nothing to find
        // errors in.
        expect(ones.length).toBeGreaterThan(0);
        expect(ones.map((record) => findDraftErrors(formType as FormType, record, translateLocal)).filter((errors) => Object.keys(errors).length > 0)).toEqual(
            [],
        );
    }
});
