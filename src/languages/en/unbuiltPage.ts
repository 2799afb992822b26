/**
 * A placeholder text for a page that isn't ready.
 */
export const unbuiltPage = {
    subtitle: "This page isn't ready yet. Everything you can already do is a step back.",
};
