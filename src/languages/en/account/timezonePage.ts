export const timezonePage = {
    timezone: 'Timezone',
};
