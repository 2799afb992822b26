export const unbuiltPage = {
    title: 'This page is still being built',
    subtitle: "There's nothing to do here yet. You can go back and carry on where you were.",
};
