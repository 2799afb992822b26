import {isEqual} from '@/korund';
import {prepareValues} from '@/libs/text/ValidationUtils';
import type {InputValues} from './types';

const isSame = (left: unknown, right: unknown) => isEqual(prepareValues({left}), prepareValues({left: right}));

/**
 * What the store has behind each input, and what an input had when somebody began to change it. Others go on working while a form stands open:
 * an input that nobody has changed shows what they save, and none writes back what was there before.
 */
export class StoredValues {
    private readonly present = new Map<string, unknown>();
    private readonly changedFrom = new Map<string, unknown>();

    /** Takes what the store has for an input that shows `value`. True: it has something new, and the input is to show that. */
    take(inputID: string, value: unknown, storedValue: unknown): boolean {
        const isKnown = this.present.has(inputID);
        const isNews = isKnown && !isEqual(this.present.get(inputID), storedValue);
        this.present.set(inputID, storedValue);
        // What was typed the last time is there again.
        if (!isKnown && !isEqual(value, storedValue)) {
            this.noteChange(inputID, storedValue);
        }
        return isNews && !this.changedFrom.has(inputID);
    }

    noteChange(inputID: string, valueBefore: unknown) {
        if (!this.changedFrom.has(inputID)) {
            this.changedFrom.set(inputID, valueBefore);
        }
    }

    forgetChange(inputID: string) {
        this.changedFrom.delete(inputID);
    }

    /** An input that reads as it did before somebody changed it is unchanged, and gets what the store has now. */
    settle(values: InputValues): InputValues {
        const settled = {...values};
        for (const [inputID, valueBefore] of this.changedFrom) {
            if (isSame(values[inputID], valueBefore)) {
                this.changedFrom.delete(inputID);
                settled[inputID] = this.present.has(inputID) ? this.present.get(inputID) : values[inputID];
            }
        }
        return settled;
    }

    /** Without blanks around what was typed. What nobody has changed stays as it is stored, to the letter, so that it can be told by comparing. */
    trim(values: InputValues): InputValues {
        return Object.fromEntries(
            Object.entries(prepareValues(values)).map(([inputID, value]) => [inputID, this.changedFrom.has(inputID) ? value : values[inputID]]),
        );
    }
}
