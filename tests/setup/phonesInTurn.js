const {default: Sequencer} = require('@jest/test-sequencer');

/** Draws all pages, and so translates most of what any other phone test needs. */
const WIDEST = 'everyPage.phone.tsx';

const isOfPhones = ({path}) => path.endsWith('.phone.tsx');
const isFirst = (test) => isOfPhones(test) && (test.path.endsWith(WIDEST) || test.context.config.displayName?.name === 'ios');

/**
 * Orders a first run. Phone tests load the whole app, and translating it takes longer than any of them. Side by side, each would do that for itself. So one for
 * each system begins, and the others find its work done. Small tests come last and leave no worker without work. Later runs know how long each file takes.
 */
module.exports = class PhonesInTurn extends Sequencer {
    sort(tests) {
        const sorted = super.sort(tests);
        if (sorted.some(({duration}) => duration !== undefined)) {
            return sorted;
        }
        const others = sorted.filter((test) => !isOfPhones(test));
        const small = others.splice(Math.ceil((others.length * 2) / 3));
        return [...sorted.filter(isFirst), ...others, ...sorted.filter((test) => isOfPhones(test) && !isFirst(test)), ...small];
    }
};
