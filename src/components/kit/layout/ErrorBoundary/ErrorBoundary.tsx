import type {ReactNode} from 'react';
import {Log} from '@/libs/base/Log';
import {crashReports} from '@/platform/crashReports';
import {BaseErrorBoundary, type LogBoundaryError} from './BaseErrorBoundary';

type ErrorBoundaryProps = {
    /** Begins the line in the log. */
    errorMessage: string;
    children: ReactNode;
    /** Stands in for what has failed. A page with a way back when there is none. */
    fallback?: ReactNode;
};

const logError: LogBoundaryError = (message, error, errorInfo) => {
    Log.alert(`${message} - ${error instanceof Error ? error.message : String(error)}`, {errorInfo}, false);
    crashReports.log(`errorInfo: ${errorInfo}`);
    crashReports.recordError(error);
};

/** Keeps a failure in one part of the app from taking the rest along, and tells the maker of it. */
export function ErrorBoundary({errorMessage, children, fallback}: ErrorBoundaryProps) {
    return (
        <BaseErrorBoundary logError={logError} errorMessage={errorMessage} fallback={fallback}>
            {children}
        </BaseErrorBoundary>
    );
}
