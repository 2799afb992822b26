export const perDiem = {
    deleteRates: () => ({one: 'Delete rate', other: 'Delete rates'}),
};
