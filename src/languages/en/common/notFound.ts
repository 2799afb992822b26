export const notFound = {
    goHome: 'Go to your inbox',
    subtitle: 'It may have been moved or deleted, or you may no longer have access to it.',
    title: "We can't find this page",
};
