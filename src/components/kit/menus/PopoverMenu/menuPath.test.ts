/*
 * Checks how key paths resolve in a small nested menu: the empty path, one through two levels, an
 * item without a sub-menu, and a key from the wrong level.
 */
import {resolveIndexPathByKeyPath} from './menuPath';

const leaf = {text: 'Ledger entries'};
const menu = [{text: 'Submit'}, {text: 'Export', key: 'export', subMenuItems: [{text: 'Spreadsheet'}, {text: 'Accounting', subMenuItems: [leaf]}]}];

test.each([
    [[], {found: true, indexes: [], itemsAtLeaf: menu}],
    [['export', 'Accounting'], {found: true, indexes: [1, 1], itemsAtLeaf: [leaf]}],
    [['Submit'], {found: true, indexes: [0], itemsAtLeaf: []}],
    [['export', 'Submit'], {found: false}],
])('the path %j', (path, result) => {
    expect(resolveIndexPathByKeyPath(menu, path)).toEqual(result);
});
