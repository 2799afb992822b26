/**
 * Holds the texts for entering a distance expense by its stops: editing and reordering them,
 * showing the map, and the errors that keep the user from continuing.
 */
export const distance = {
    addStop: 'Add stop',
    address: 'Address',
    chooseARate: 'Select a workspace reimbursement rate per mile or kilometer.',
    deleteWaypoint: 'Delete waypoint',
    // Stops are listed in array order: A and B give "Map of A, B". An empty list gives plain "Map"
    // instead of a dangling "of".
    mapOf: ({stops}: {stops: string[]}) => (stops.length > 0 ? `Map of ${stops.join(', ')}` : 'Map'),
    // Place is printed unchanged, so it counts from 1, not from an array index.
    moved: ({name, place, count}: {name: string; place: number; count: number}) => `${name} is now stop ${place} of ${count}.`,
    moveHint: 'Hold and drag a stop to move it, or press Alt with an arrow key.',
    // Distance must already carry its unit, as none is added here.
    switchUnit: ({distance}: {distance: string}) => `${distance}. Switch the unit`,
    error: {
        atLeastTwoDifferentWaypoints: 'Please enter at least two different addresses.',
        duplicateWaypoints: 'Please remove duplicate waypoints.',
        invalidDistance: 'Please enter a valid distance before continuing.',
        routeFailed: "We couldn't work out the route. Please try again.",
        tooLong: 'The amount is too large. Please reduce the distance.',
        selectSuggestedAddress: 'Please select a suggested address or use your current location.',
    },
    mapPending: {
        title: 'Map pending',
        subtitle: 'The map will be generated when you go back online.',
        onlineSubtitle: 'One moment while we set up the map.',
    },
    waypointDescription: {
        start: 'Start',
        stop: 'Stop',
    },
};
