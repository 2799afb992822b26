/*
 * Words the booking of a setup call, from choosing a time to confirming, moving or cancelling it.
 */
import {html} from '../../html';

export const scheduledCall = {
    book: {
        title: 'Schedule call',
        description: 'Find a time that works for you.',
        // The date arrives as finished text and is only set in bold; no formatting happens here.
        slots: ({date}: {date: string}) => html`<muted-text>Available times for <strong>${date}</strong></muted-text>`,
    },
    confirmation: {
        title: 'Confirm call',
        description: "Please check the details. Once you confirm, we'll send you an invite.",
        setupSpecialist: 'Your setup specialist',
        meetingLength: 'Meeting length',
        dateTime: 'Date & time',
        minutes: '30 minutes',
    },
    noTimes: 'No free times right now. Please try again tomorrow.',
    // Tells which zone the offered times are in.
    timezone: ({timezone}: {timezone: string}) => `Times in ${timezone}`,
    confirm: 'Confirm',
    reschedule: 'Reschedule',
    cancel: 'Cancel call',
    callScheduled: 'Call scheduled',
};
