/**
 * Lists the ways to get help, such as a chat, a call, the help docs or a webinar, with the tooltip
 * of the help button.
 */
export const getAssistancePage = {
    title: 'Get assistance',
    subtitle: 'Tell us how we can help',
    description: 'Choose one of these options:',
    chatWithDovetta: 'Chat with Dovetta',
    scheduleSetupCall: 'Schedule a setup call',
    scheduleACall: 'Schedule call',
    questionMarkButtonTooltip: 'Get help from our team',
    exploreHelpDocs: 'Explore help docs',
    registerForWebinar: 'Register for webinar',
    onboardingHelp: 'Onboarding help',
};
