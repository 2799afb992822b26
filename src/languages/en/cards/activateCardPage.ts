export const activateCardPage = {
    error: {
        thatDidNotMatch: "That didn't match the last 4 digits on your card. Please try again.",
    },
};
