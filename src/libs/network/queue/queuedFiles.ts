import {WRITE_COMMANDS} from '@/COMMANDS';
import {rand64} from '@/common/NumberUtils';
import {dropKeptFile, forgetRefusedFiles, isKeptFile, type KeptFile, keepFile} from '@/platform/localFiles';
import type {ApiRequest} from '@/types';

/** A request that can be stored with everything that belongs to it. Its files would otherwise go with a browser's page, or with a phone's cache. */
export function keepFilesOf(request: ApiRequest): {request: ApiRequest; saving: Promise<unknown>} {
    const data = {...request.data};
    const savings: Promise<void>[] = [];
    for (const [name, value] of Object.entries(data)) {
        const kept = keepFile(value, rand64());
        if (kept) {
            data[name] = kept.record;
            savings.push(kept.saving);
        }
    }
    return savings.length ? {request: {...request, data}, saving: Promise.all(savings)} : {request, saving: Promise.resolve()};
}

function findKeptFiles(requests: readonly ApiRequest[]): KeptFile[] {
    return requests.flatMap(({data}) => Object.values(data ?? {}).filter(isKeptFile));
}

/** Lets go of the files of requests that are done with, except those that another one still needs. */
export function dropFilesOf(requests: readonly ApiRequest[], remaining: readonly ApiRequest[], wereRefused = false): void {
    const files = findKeptFiles(requests);
    if (files.length) {
        const needed = new Set(findKeptFiles(remaining).map(({source}) => source));
        // A receipt can be sent again, and a refused message still shows its file.
        const wanted = new Set(wereRefused ? requests.map(({command, data}) => (command === WRITE_COMMANDS.ADD_COMMENT ? data?.file : data?.receipt)) : []);
        files
            .filter(({source}) => !needed.has(source))
            .forEach((file) => {
                // What stays behind takes room, and does no harm.
                dropKeptFile(file, wanted.has(file)).catch(() => {});
            });
    }
}

/** The next account must find no file of this one. */
export function dropAllFiles(requests: readonly ApiRequest[]): void {
    dropFilesOf(requests, []);
    forgetRefusedFiles().catch(() => {});
}
