/*
 * Drives `fileDownload` through a fake `fetch` and a fake `document`. A click on the one shared
 * link pushes its `download` name into `saved`, so that list shows both whether a file was saved
 * and under which name. Failures that the person is told of land in `showError`, which takes the
 * place of `Growl.error`. Both are emptied before each test.
 */
import {IntlStore} from '@/languages';
import {translateLocal} from '@/libs/text/Localize';
import {Growl} from '@/libs/ui/Growl';
import {fileDownload} from './fileDownload';

const saved: string[] = [];
const showError = jest.fn();
/**
 * Takes a function instead of a finished response, so that each call gets a fresh body to read and
 * a case can throw instead of answering.
 */
const answerWith = (answer: () => Response) => jest.spyOn(globalThis, 'fetch').mockImplementation(async () => answer());

beforeAll(async () => {
    await IntlStore.load('en');
    jest.useFakeTimers();
    const link = {download: '', click: () => saved.push(link.download)};
    Object.assign(globalThis, {document: {createElement: () => link}});
});
beforeEach(() => {
    saved.length = 0;
    showError.mockClear();
    jest.spyOn(Growl, 'error').mockImplementation(showError);
});

test.each([
    ['../../etc/a.txt', 'a.txt'],
    ['..\\b.txt', 'b.txt'],
    ['..', '_'],
    ['a/', 'file'],
    ['', 'of the address.pdf'],
])('a file called "%s" is saved as "%s"', async (name, expected) => {
    answerWith(() => new Response('content'));
    await fileDownload(translateLocal, 'https://a.test/of%20the%20address.pdf?token=1', name);
    expect(saved).toEqual([expected]);
});

test.each<[string, () => Response]>([
    ['an error page', () => new Response('No.', {status: 404})],
    ["a command's refusal", () => Response.json({jsonCode: 403})],
    [
        'a lost connection',
        () => {
            throw new TypeError('Failed to fetch');
        },
    ],
])('%s is not saved, and is told once', async (_name, answer) => {
    answerWith(answer);
    const onFailure = jest.fn();
    await fileDownload(translateLocal, 'https://a.test/api/Export', 'a.csv', '', false, new FormData(), 'post');
    // The call above has no `onFailure` and so raises the Growl; this one has it and leaves the
    // Growl alone, which gives one of each.
    await fileDownload(translateLocal, 'https://a.test/api/Export', 'a.csv', '', false, new FormData(), 'post', onFailure);
    expect([saved, showError.mock.calls.length, onFailure.mock.calls.length]).toEqual([[], 1, 1]);
});
