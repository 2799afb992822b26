/**
 * Gives ordinals in two forms: suffixes under plural categories, so 3 takes few and 'rd', and
 * whole words under '1' to '10'.
 */
export const workflowsPage = {
    frequencies: {
        ordinals: {
            one: 'st',
            two: 'nd',
            few: 'rd',
            other: 'th',
            '1': 'First',
            '2': 'Second',
            '3': 'Third',
            '4': 'Fourth',
            '5': 'Fifth',
            '6': 'Sixth',
            '7': 'Seventh',
            '8': 'Eighth',
            '9': 'Ninth',
            '10': 'Tenth',
        },
    },
};
