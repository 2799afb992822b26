import {isEqual} from '@/korund';
import {prepareValues} from '@/libs/text/ValidationUtils';
import {getInitialValueByType} from './getInitialValueByType';
import type {FormInputOptions, InputValues} from './types';

const isSame = (left: unknown, right: unknown) => isEqual(prepareValues({left}), prepareValues({left: right}));

/** What an input shows: what it holds, or else what was typed the last time, or what is stored. */
export function getShownValue(heldValue: unknown, draftValue: unknown, {value, shouldSaveDraft, defaultValue, valueType}: FormInputOptions): unknown {
    // An input that was emptied to null does not go back to its default.
    const ownValue = value ?? heldValue;
    if (ownValue !== undefined) {
        return ownValue;
    }
    return (shouldSaveDraft ? draftValue : undefined) ?? defaultValue ?? getInitialValueByType(valueType);
}

/**
 * The values of a form. Others go on working while it stands open: an input that nobody has changed shows what they save, and none writes back
 * what was there before.
 */
export class FormValues {
    /** What the inputs hold now. Several can change before the form is drawn again, and Enter can follow at once. */
    private held: InputValues = {};
    /** What the store has behind each input. */
    private readonly stored = new Map<string, unknown>();
    /** What an input had when somebody began to change it. */
    private readonly changedFrom = new Map<string, unknown>();
    private isHandedOver = false;

    /** @param draw is told of all values whenever one has changed */
    constructor(private readonly draw: (values: InputValues) => void) {}

    get all(): InputValues {
        return this.held;
    }

    /** The same values have been submitted already: leaving a field adds nothing, and would wipe away what the server said. */
    get isSubmitted(): boolean {
        return this.isHandedOver;
    }

    private hold(values: InputValues) {
        this.held = values;
        this.draw(values);
    }

    /** Somebody changes an input. */
    change(inputID: string, value: unknown) {
        this.noteChange(inputID, this.held[inputID]);
        this.isHandedOver = false;
        this.hold({...this.held, [inputID]: value});
    }

    private noteChange(inputID: string, valueBefore: unknown) {
        if (!this.changedFrom.has(inputID)) {
            this.changedFrom.set(inputID, valueBefore);
        }
    }

    /** Takes what an input shows, and what the store has for it. True: the store has something new, and the input is to show that from now on. */
    follow(inputID: string, shownValue: unknown, storedValue: unknown): boolean {
        const isKnown = this.stored.has(inputID);
        const isNews = isKnown && !isEqual(this.stored.get(inputID), storedValue);
        this.stored.set(inputID, storedValue);
        // What was typed the last time is there again.
        if (!isKnown && !isEqual(shownValue, storedValue)) {
            this.noteChange(inputID, storedValue);
        }
        const isFollowing = isNews && !this.changedFrom.has(inputID);
        const value = isFollowing ? storedValue : shownValue;
        if (isFollowing || this.held[inputID] !== value) {
            this.hold({...this.held, [inputID]: value});
        }
        return isFollowing;
    }

    /** Replaces all values. Inputs that are not among them start anew. */
    replace(values: InputValues) {
        for (const inputID of Object.keys({...this.held, ...values})) {
            if (!(inputID in values)) {
                this.changedFrom.delete(inputID);
            } else if (!isEqual(values[inputID], this.held[inputID])) {
                this.noteChange(inputID, this.held[inputID]);
            }
        }
        this.hold({...values});
    }

    /** For whoever is about to submit. An input that reads as it did before somebody changed it is unchanged, and gets what the store has now. */
    settle(): InputValues {
        const settled = {...this.held};
        for (const [inputID, valueBefore] of this.changedFrom) {
            if (isSame(settled[inputID], valueBefore)) {
                this.changedFrom.delete(inputID);
                settled[inputID] = this.stored.has(inputID) ? this.stored.get(inputID) : settled[inputID];
            }
        }
        this.hold(settled);
        return settled;
    }

    /** What is submitted. Blanks around what was typed go; what nobody has changed stays as it is stored, to the letter, so that it can be told by comparing. */
    handOver(shouldTrim: boolean): InputValues {
        this.isHandedOver = true;
        if (!shouldTrim) {
            return this.held;
        }
        const trimmed = Object.entries(prepareValues(this.held));
        return Object.fromEntries(trimmed.map(([inputID, value]) => [inputID, this.changedFrom.has(inputID) ? value : this.held[inputID]]));
    }
}
