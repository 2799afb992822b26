export const accessibilityHints = {
    hours: 'Hours',
    milliseconds: 'Milliseconds',
    minutes: 'Minutes',
    newMessageLineIndicator: 'New messages start here',
    nextMonth: 'Next month',
    preStyledText: 'Preformatted text',
    previousMonth: 'Previous month',
    seconds: 'Seconds',
    viewAttachment: 'View attachment',
};
