/**
 * Supplies the English texts for threads.
 */
export const threads = {
    from: 'From',
    in: 'in',
    // Expects a formatted time.
    lastReply: (time: string) => `Last reply ${time}`,
    replies: 'Replies',
    // English uses "other" for 0 too, giving "0 replies".
    replyCount: ({count}: {count: number}) => ({one: '1 reply', other: `${count} replies`}),
    thread: 'Thread',
};
