/**
 * English headline and supporting text that introduce expenses by chat.
 */
export const login = {
    hero: {
        header: 'Expenses, done while you chat',
        body: 'Snap a receipt, send it, and get paid back. Talk about every expense right where it is.',
    },
};
