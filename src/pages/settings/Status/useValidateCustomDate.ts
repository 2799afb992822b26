import {useCallback, useEffect, useState} from 'react';
import {validateDateTimeIsAtLeastOneMinuteInFuture} from '@/libs/text/ValidationUtils';

const check = (dateTime: string) => {
    const {dateValidationErrorKey: dateError, timeValidationErrorKey: timeError} = validateDateTimeIsAtLeastOneMinuteInFuture(dateTime);
    return {dateError, timeError};
};

/** What is wrong with a time of one's own. A right one can be over a minute later, so it is checked once more when it is taken. */
export function useValidateCustomDate(dateTime: string) {
    const [{dateError, timeError}, setErrors] = useState(() => check(''));
    const validateCustomDate = useCallback(() => {
        const errors = check(dateTime);
        setErrors(errors);
        return errors;
    }, [dateTime]);
    useEffect(() => {
        validateCustomDate();
    }, [validateCustomDate]);
    return {customDateError: dateError, customTimeError: timeError, validateCustomDate};
}
