/*
 * Remembers which inputs are in the form, which were touched, and the node of each, so that the
 * form can focus the first one with a mistake.
 */
import type {FormInputNode} from './types';

/** The inputs that a form holds now, in the order in which they came, and which of them somebody has been in. */
export class InputRegistry {
    private readonly inputIDs = new Set<string>();
    private readonly touchedInputs = new Set<string>();
    private readonly nodes = new Map<string, FormInputNode>();

    add(inputID: string) {
        this.inputIDs.add(inputID);
    }

    /**
     * The node stays until keepNode gets null. An input added again goes to the end of the order.
     */
    remove(inputID: string) {
        this.inputIDs.delete(inputID);
        this.touchedInputs.delete(inputID);
    }

    touch(inputID: string) {
        this.touchedInputs.add(inputID);
    }

    touchAll() {
        for (const inputID of this.inputIDs) {
            this.touchedInputs.add(inputID);
        }
    }

    untouchAll() {
        this.touchedInputs.clear();
    }

    isTouched(inputID: string): boolean {
        return this.touchedInputs.has(inputID);
    }

    /**
     * An arrow function, because the provider passes it on detached from the registry.
     */
    readonly keepNode = (inputID: string, node: FormInputNode | null): void => {
        if (node) {
            this.nodes.set(inputID, node);
        } else {
            this.nodes.delete(inputID);
        }
    };

    getNode(inputID: string): FormInputNode | undefined {
        return this.nodes.get(inputID);
    }

    focusFirstOf(mistakes: object) {
        // The order of joining decides, not the order of keys in the mistakes.
        const firstInputID = [...this.inputIDs].find((inputID) => inputID in mistakes);
        this.nodes.get(firstInputID ?? '')?.focus?.();
    }
}
