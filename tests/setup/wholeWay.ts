// The way of one report through the demo's festival, and what each of its three people must see after every step.

export const PEOPLE = ['priya', 'tomas', 'maya'] as const;

export type Person = (typeof PEOPLE)[number];

export const KEPT = {merchant: 'Lamp House', dollars: 40};
export const HELD = {merchant: 'Gel Shop', dollars: 10};
export const REJECTED = {merchant: 'Tape Store', dollars: 5};

/** The row of Priya's chat with the festival, in anybody's inbox. */
export const CHAT_ROW = /Priya Raman's expenses.*Tidewater Festival/;

const GREEN = 'needs your attention';
const RED = 'has an error';

type Stage = {
    badge: string;
    cardLine: string;
    total: string;
    /** Whom the report waits for, and for what. */
    turn?: {person: Person; name: string; deed: string};
    buttons: Partial<Record<Person, string>>;
    dots: Partial<Record<Person, string>>;
};

const added: Stage = {
    badge: 'Draft',
    cardLine: 'To be paid by Tidewater Festival',
    total: '$55.00',
    turn: {person: 'priya', name: 'Priya Raman', deed: 'submit'},
    buttons: {priya: 'Submit'},
    dots: {priya: GREEN},
};
const submitted: Stage = {
    ...added,
    badge: 'Outstanding',
    turn: {person: 'tomas', name: 'Tomas Okafor', deed: 'approve'},
    buttons: {tomas: 'Approve'},
    dots: {tomas: GREEN},
};
// From here on Priya has the rejected expense to mend, and Tomas keeps the held one.
const rejected: Stage = {...submitted, total: '$50.00', dots: {priya: RED, tomas: GREEN}};
const forwarded: Stage = {
    ...rejected,
    total: '$40.00',
    turn: {person: 'maya', name: 'Maya Lindqvist', deed: 'approve'},
    buttons: {maya: 'Approve'},
    dots: {...rejected.dots, maya: GREEN},
};
const PAY = 'Pay $40.00Bank account • 4821';
const approved: Stage = {...forwarded, badge: 'Approved', cardLine: 'Tidewater Festival approved', turn: undefined, buttons: {tomas: PAY, maya: PAY}};
const paid: Stage = {
    ...approved,
    badge: 'Paid',
    cardLine: 'Tidewater Festival paid',
    buttons: {tomas: 'Export to Xero', maya: 'Export to Xero'},
    dots: rejected.dots,
};

const STAGES = {added, submitted, held: submitted, rejected, forwarded, approved, paid};

export type StageName = keyof typeof STAGES;

const literally = (text: string) => text.replace(/[$.]/g, '\\$&');

/** Patterns for the whole text of the inbox row, of the card in the chat and of the report's header. */
export function describeSight(name: StageName, person: Person) {
    const {badge, cardLine, total, turn, buttons, dots} = STAGES[name];
    const payer = buttons[person] === PAY ? 'you' : 'an admin';
    const waitsFor = turn ? `${turn.person === person ? 'you' : turn.name} to ${turn.deed}` : `${payer} to pay`;
    const whenPaid = buttons[person] ? 'Waiting for you to export this report.' : 'No further action required!';
    const nextStep = name === 'paid' ? whenPaid : `Waiting for ${waitsFor} expenses.`;
    return {
        row: new RegExp(dots[person] ?? `^(?!.*(${GREEN}|${RED}))`),
        card: new RegExp(`${cardLine}.*${literally(`Total${total}${buttons[person] ?? 'View'}`)}$`),
        // On a phone three dots stand in place of the word.
        header: new RegExp(`${badge}From.*${literally(`Tidewater Festival${buttons[person] ?? ''}`)}(More)?${literally(nextStep)}$`),
    };
}
