import { Capacitor, CapacitorHttp } from '@capacitor/core';
import { HttpRequestOptions, HttpResponse } from './http-request';

const LONGEST_READING_MS = 30_000;
const LONGEST_CHANGE_MS = 60_000;

/** Sends a request and gives the answer of any status; rejects only when there is none. */
export async function sendRequest(options: HttpRequestOptions): Promise<HttpResponse> {
  try {
    return await (Capacitor.isNativePlatform() ? sendNatively(options) : sendFromBrowser(options));
  } catch (error) {
    throw withoutRequest(error);
  }
}

/** A connection can be dead without the phone's noticing, as in many a garage. An upload takes the time it takes. */
function longestWait({ method, data }: HttpRequestOptions): number | undefined {
  if (data instanceof FormData) return undefined;
  return method === 'GET' ? LONGEST_READING_MS : LONGEST_CHANGE_MS;
}

/** What is thrown ends up in logs, and the request holds the user's token and what they typed. */
function withoutRequest(error: unknown): Error {
  return new Error(error instanceof Error ? error.message : 'The request got no answer');
}

async function sendNatively(options: HttpRequestOptions): Promise<HttpResponse> {
  const { url, method, headers, data } = options;
  const longestMs = longestWait(options);
  const isForm = data instanceof FormData;
  const answer = await CapacitorHttp.request({
    url,
    method,
    headers: { ...headers },
    data: isForm ? await nativeFormEntries(data) : data,
    dataType: isForm ? 'formData' : undefined,
    connectTimeout: longestMs,
    readTimeout: longestMs,
  });
  return { status: answer.status, data: answer.data, headers: answer.headers, url: answer.url || url };
}

/** The form that the native layer understands: files travel as base64. */
function nativeFormEntries(form: FormData): Promise<object[]> {
  return Promise.all(
    [...form.entries()].map(async ([key, value]) =>
      typeof value === 'string'
        ? { key, value, type: 'string' }
        : {
            key,
            value: await base64Of(value),
            type: 'base64File',
            contentType: value.type,
            fileName: value.name,
          },
    ),
  );
}

function base64Of(file: File): Promise<string> {
  return new Promise((resolve, reject) => {
    const reader = new FileReader();
    reader.onload = () => resolve(String(reader.result).split(',')[1] ?? '');
    reader.onerror = () => reject(reader.error ?? new Error('The file could not be read'));
    reader.readAsDataURL(file);
  });
}

async function sendFromBrowser(options: HttpRequestOptions): Promise<HttpResponse> {
  const { url, method, headers, data } = options;
  const longestMs = longestWait(options);
  const sentHeaders = new Headers(headers);
  // The browser sets the type of a form itself, with the boundary between its parts.
  if (data instanceof FormData) sentHeaders.delete('content-type');

  const isReady = data === undefined || typeof data === 'string' || data instanceof FormData;
  const answer = await fetch(url, {
    method,
    headers: sentHeaders,
    body: isReady ? data : JSON.stringify(data),
    signal: longestMs ? AbortSignal.timeout?.(longestMs) : undefined,
  });
  return {
    status: answer.status,
    data: parseBody(await answer.text()),
    headers: Object.fromEntries(answer.headers.entries()),
    url: answer.url || url,
  };
}

/** A gateway in trouble answers HTML, half a JSON or nothing: that is a body too. */
function parseBody(text: string): unknown {
  try {
    return JSON.parse(text);
  } catch {
    return text;
  }
}
