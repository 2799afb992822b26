export const distance = {
    error: {
        selectSuggestedAddress: 'Please select a suggested address or use your current location.',
    },
    mapPending: {
        title: 'Map pending',
        subtitle: 'The map will be generated when you go back online.',
        onlineSubtitle: 'One moment while we set up the map.',
    },
    waypointDescription: {
        start: 'Start',
        stop: 'Stop',
    },
};
