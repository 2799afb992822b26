/**
 * Short help for four areas of the app, with a few general labels around it. The inbox, reports,
 * workspaces and account sections have the same shape: a title, an intro and three tips called
 * first, second and third. Code can therefore show whichever section fits the current page in the
 * same way. A section with a tip missing would break that, and a fourth tip would appear only once
 * the code that displays them reads its key. The tips are read in the order of their names.
 */
export const helpPanel = {
    title: 'Help',
    openHelp: 'Open help',
    exploreDocs: 'Explore help docs',
    chatWithDovetta: 'Chat with Dovetta',
    inbox: {
        title: 'Inbox',
        intro: 'Every chat, expense and task that needs you comes together here.',
        first: 'A green dot means that something is waiting for you. A red dot means that something needs fixing.',
        second: 'Pin a chat to keep it at the top, whatever happens in the others.',
        third: 'Start a chat, an expense or a task with the plus button.',
    },
    reports: {
        title: 'Reports',
        intro: 'Find any expense, report or chat that you can see.',
        first: 'Choose what you are looking for at the side, then narrow it down with filters.',
        second: 'Save a search that you need often. It stays in the list with the others.',
        third: 'Select several rows to approve, pay or export them in one go.',
    },
    workspaces: {
        title: 'Workspaces',
        intro: 'A workspace holds the people, rules and money of a team.',
        first: 'Invite members by email or phone number. They see the workspace at once.',
        second: 'Categories and tags tell your accountant what each expense was for.',
        third: 'Switch on more features when you need them. They appear in the menu of the workspace.',
    },
    account: {
        title: 'Account',
        intro: 'Your profile, your money and how the app behaves.',
        first: 'Add more contact methods, and receipts that you send from them find you too.',
        second: 'Keep your account safe with two-factor authentication under Security.',
        third: 'Change the language and the theme under Preferences.',
    },
};
