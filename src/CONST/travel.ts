export const travelConstants = {
    TRAVEL: {
        /** Stands for "no company domain chosen" in addresses. */
        DEFAULT_DOMAIN: 'domain',
        STEPS: {
            GET_STARTED_TRAVEL: 'getStartedTravel',
            REVIEWING_REQUEST: 'reviewingRequest',
            BOOK_OR_MANAGE_YOUR_TRIP: 'bookOrManageYourTrip',
        },
        /** The server's answers when a company cannot be set up yet. */
        PROVISIONING: {
            ERROR_PERMISSION_DENIED: 'permissionDenied',
            ERROR_ADDITIONAL_VERIFICATION_REQUIRED: 'additionalVerificationRequired',
        },
    },
    RESERVATION_TYPE: {
        FLIGHT: 'flight',
        HOTEL: 'hotel',
        CAR: 'car',
        TRAIN: 'train',
    },
    RESERVATION_ADDRESS_TEST_ID: 'ReservationAddress',
} as const;
