export const form = {
    fixErrors: () => ({one: 'Please fix the error above to continue.', other: (count: number) => `Please fix the ${count} errors above to continue.`}),
    hidePassword: 'Hide what is typed',
    showPassword: 'Show what is typed',
};
