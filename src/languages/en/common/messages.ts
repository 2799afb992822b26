export const messages = {
    errorMessageInvalidEmail: 'Invalid email',
    errorMessageInvalidPhone: 'Please enter a valid phone number. Outside the US it needs its country code (e.g. +49 30 901820).',
};
