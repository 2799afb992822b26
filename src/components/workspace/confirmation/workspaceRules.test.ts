import {CONST} from '@/CONST';
import {IntlStore} from '@/languages/IntlStore';
import {translateLocal} from '@/libs/text/Localize';
import {getWorkspaceErrors} from './workspaceRules';

const LIMIT = CONST.TITLE_CHARACTER_LIMIT;

beforeAll(() => IntlStore.load('en'));

test('a name is measured in characters, without the blanks around it', () => {
    const check = (name: string, currency = 'USD') => getWorkspaceErrors({name, currency}, translateLocal);
    expect(check(` ${'🎪'.repeat(LIMIT)} `)).toEqual({});
    expect(check('🎪'.repeat(LIMIT + 1))).toEqual({name: translateLocal('common.error.characterLimitExceedCounter', LIMIT + 1, LIMIT)});
    expect(check('  ', '')).toEqual({name: translateLocal('workspace.editor.nameIsRequiredError'), currency: translateLocal('common.error.fieldRequired')});
});
