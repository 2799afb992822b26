/**
 * Supplies the English wording for events in a report, a room or a workspace. Plain strings cover
 * events that need no details, and functions fill in names, amounts or counts. Two small helpers
 * keep the optional parts uniform: this one adds the old value in brackets, or nothing when it is
 * undefined or empty, and withAmount builds the messages that may name a sum. The remark starts
 * with its own space, so messages append it without one.
 */
const quoted = (value: string | undefined) => (value ? ` (previously "${value}")` : '');
/**
 * Fixes the verb first and returns a function of the amount. With "submitted", the amount "$5"
 * gives "submitted $5", while an empty amount gives "submitted this report".
 */
const withAmount = (verb: string) => (amount: string) => (amount ? `${verb} ${amount}` : `${verb} this report`);

/**
 * Shared by the messages for reports, rooms, categories and tag lists. A missing old name only
 * shortens the sentence.
 */
type Rename = {newName: string; oldName?: string};
/**
 * Both names are needed, as the unit's name stands before the word "rate" and the rate's own name
 * after it in quotes.
 */
type Rate = {customUnitName: string; rateName: string};

/** Events in the history of a report. Most follow the name of the person who did it. */
export const reportEvents = {
    // For an event that came without its details
    unknown: 'Update the app to see this message',
    updatedReport: 'updated this report',
    updatedRoom: 'updated this room',
    updatedWorkspace: 'updated the workspace',
    needsAnswer: 'has a question for you',
    aboutTrackedExpense: 'What would you like to do with this expense?',
    // Takes the names as one string, so several must be joined beforehand.
    noSuchRoom: (names: string) => `There is no room ${names}.`,
    wroteMessage: 'Message',

    created: 'started this chat',
    createdReport: 'created this report',
    // From "May" to "June" this reads: renamed this report to "June" (previously "May").
    renamedReport: ({newName, oldName}: Rename) => `renamed this report to "${newName}"${quoted(oldName)}`,
    submitted: withAmount('submitted'),
    approved: withAmount('approved'),
    approvedByRules: 'approved via workspace rules',
    unapproved: withAmount('unapproved'),
    rejected: 'rejected this report',
    retracted: 'retracted',
    reopened: 'reopened',
    closed: 'closed this report',
    changedType: 'changed the type of this report',
    editedTask: 'edited this task',

    changed: 'changed',
    set: 'set',
    removed: 'removed',
    taxAmount: 'Tax amount',
    taxRate: 'Tax rate',
    markedAsCash: 'marked this receipt as cash',
    dismissedViolation: 'dismissed a violation',

    reimbursed: 'paid this report',
    requestedReimbursement: 'asked to be reimbursed',
    setUpReimbursement: 'set up reimbursement',
    requestedReimbursementSetup: 'asked for reimbursement to be set up',
    donated: 'made a donation',
    deletedAccount: 'deleted their account',
    // With no digits, the whole phrase "ending in" is left out, so the sentence still reads well.
    directorInformationRequired: (lastFour: string) =>
        `The bank account${lastFour ? ` ending in ${lastFour}` : ''} needs the details of a company director before it can pay.`,
    directorInformationGiven: 'The details of a company director have been added.',
    addPaymentCard: 'Add a payment card to keep using your workspace.',
    // The fallback uses || because an empty feed name must also become "a card feed"; ?? would
    // leave a gap in the sentence.
    cardConnectionBroken: (feedName: string) => `The connection to ${feedName || 'a card feed'} is broken. Sign in to your bank to import expenses again.`,
    // An empty name drops the colon too.
    trip: (name: string) => (name ? `booked a trip: ${name}` : 'booked a trip'),
    travelUpdate: 'updated a booking',

    // What an expense or a limit was changed to, in quotes
    values: {
        billable: 'billable',
        nonBillable: 'non-billable',
        reimbursable: 'reimbursable',
        nonReimbursable: 'non-reimbursable',
        perDay: 'daily',
        perExpense: 'expense',
        noLimit: 'no limit',
    },
    // Rates of a workspace, and the amount of one
    units: {distance: 'distance', perDiem: 'per diem', rate: 'rate'},
    room: {
        renamed: ({newName, oldName}: Rename) => `renamed this room to "${newName}"${quoted(oldName)}`,
        joined: 'joined the chat',
        left: 'left the chat',
        changedAvatar: 'changed the room avatar',
        removedAvatar: 'removed the room avatar',
        setDescription: 'set the room description to:',
        clearedDescription: 'cleared the room description',
        // The names arrive as one string, from which their number can't be told, so the caller
        // must say whether the verb is plural. "Ann and Bob" needs areSeveral to be true.
        notMembers: ({people, areSeveral}: {people: string; areSeveral: boolean}) =>
            `Heads up, ${people} ${areSeveral ? "aren't members" : "isn't a member"} of this room.`,
    },
    workspace: {
        upgraded: 'upgraded the plan of this workspace',
        downgraded: 'downgraded the plan of this workspace',
        clearedDescription: 'removed the description of this workspace',
        // Takes the new currency before the old one, and leaves out the remark when there is no
        // old one.
        changedCurrency: (newCurrency: string, oldCurrency?: string) => `changed the default currency to "${newCurrency}"${quoted(oldCurrency)}`,
        addedCategory: (name: string) => `added the category "${name}"`,
        removedCategory: (name: string) => `removed the category "${name}"`,
        // The flag is the state after the change: true reads as enabled.
        toggledCategory: (name: string, isEnabled: boolean) => `${isEnabled ? 'enabled' : 'disabled'} the category "${name}"`,
        renamedCategory: ({newName, oldName}: Rename) => `renamed a category to "${newName}"${quoted(oldName)}`,
        renamedTagList: ({newName, oldName}: Rename) => `renamed a tag list to "${newName}"${quoted(oldName)}`,
        addedRate: ({customUnitName, rateName}: Rate) => `added the ${customUnitName} rate "${rateName}"`,
        removedRate: ({customUnitName, rateName}: Rate) => `removed the ${customUnitName} rate "${rateName}"`,
        // More changes of one kind than one wants to read, as after an import
        many: {
            // The noun here and in the other messages of this group is always plural, so they suit
            // counts other than 1.
            addedCategories: (count: number) => `added ${count} categories`,
            changedCategories: (count: number) => `changed ${count} categories`,
            removedCategories: (count: number) => `removed ${count} categories`,
            changedMembers: (count: number) => `changed ${count} members`,
            addedRates: (count: number) => `added ${count} rates`,
            changedRates: (count: number) => `changed ${count} rates`,
            removedRates: (count: number) => `removed ${count} rates`,
            addedTags: (count: number) => `added ${count} tags`,
            changedTags: (count: number) => `changed ${count} tags`,
        },
        unknownSubmitter: 'Unknown Submitter',
    },
};
