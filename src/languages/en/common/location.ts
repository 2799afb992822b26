export const location = {
    allowPermission: 'allow location access in settings',
    notFound: 'We were unable to find your location. Please try again or enter an address manually.',
    permissionDenied: "It looks like you've denied access to your location.",
    please: 'Please',
    searchFailed: "The search for addresses isn't answering. Please try again.",
    searchOffline: "Suggestions need a connection. Type the whole address, and we'll look it up when you're back online.",
    useCurrent: 'Use current location',
    tryAgain: 'and try again.',
};
