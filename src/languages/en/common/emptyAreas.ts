export const emptyAreas = {
    inbox: {
        title: "You're all caught up",
        subtitle: 'Find a chat with search, or start a new one with the + button.',
    },
    noChat: {
        title: 'No chat is open',
        subtitle: 'Choose one from your inbox to read it here.',
    },
};
