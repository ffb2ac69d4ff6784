export type HttpMethod = 'GET' | 'POST' | 'PUT' | 'PATCH' | 'DELETE';

export interface HttpRequestOptions {
  /** The full address, query string included. */
  readonly url: string;
  /** A record is sent as JSON, a form as multipart. */
  readonly data?: unknown;
  readonly headers?: Readonly<Record<string, string>>;
  /** Only `request` reads it. */
  readonly method?: HttpMethod;
}

/** What came back, whatever its status. `data` is the body, parsed when it is JSON and else its text. */
export interface HttpResponse<Body = unknown> {
  readonly status: number;
  readonly data: Body;
  readonly headers: Readonly<Record<string, string>>;
  readonly url: string;
}
