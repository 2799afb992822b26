/**
 * Turns the numbers that a wallet answers into words for the rest of the app. Each table has its
 * own meaning for a number: 1 is a card that requires activation, but a canceled tokenization.
 */
const CARD_STATES: Readonly<Record<number, string>> = {
    [-1]: 'not found',
    0: 'active',
    1: 'requireActivation',
    2: 'pending',
    3: 'suspended',
    4: 'deactivated',
};
const TOKENIZATION_STATUSES: Readonly<Record<number, string>> = {[-1]: 'error', 0: 'success', 1: 'canceled'};

function read(names: Readonly<Record<number, string>>, value: number, kind: string): string {
    const name = names[value];
    // A number without an entry throws, so 5 gives "Unknown card state: 5".
    if (name === undefined) {
        throw new Error(`Unknown ${kind}: ${value}`);
    }
    return name;
}

export const getCardState = (value: number): string => read(CARD_STATES, value, 'card state');
export const getTokenizationStatus = (value: number): string => read(TOKENIZATION_STATUSES, value, 'tokenization status');
