type Workspace = {name: string};

export const deletion = {
    prompt: ({name}: Workspace) => `${name} and its settings will be gone for all its members. Its chats and reports stay, to be read only.`,
    openReports: ({count, amount}: {count: number; amount: string}) => ({
        one: `One report with ${amount} hasn't been approved or paid yet. It goes back to whoever submitted it, and you can't pay it here any more.`,
        other: `${count} reports with ${amount} in total haven't been approved or paid yet. They go back to whoever submitted them, and you can't pay them here any more.`,
    }),
    unpaidInvoices: ({count, amount}: {count: number; amount: string}) => ({
        one: `One invoice for ${amount} hasn't been paid yet. Nobody can pay it here once this workspace is gone.`,
        other: `${count} invoices for ${amount} in total haven't been paid yet. Nobody can pay them here once this workspace is gone.`,
    }),
    ledgerraCards: ({count}: {count: number}) => ({one: 'One Ledgerra Card will be deactivated.', other: `${count} Ledgerra Cards will be deactivated.`}),
    bankCards: ({count}: {count: number}) => ({
        one: 'One company card will be unassigned. Please have the bank block it.',
        other: `${count} company cards will be unassigned. Please have the bank block them.`,
    }),
    refused: ({name}: Workspace) => `${name} wasn't deleted`,
};

export const leave = {
    title: ({name}: Workspace) => `Leave ${name}`,
};
