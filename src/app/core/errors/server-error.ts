import { ServerErrorCode } from './server-error-code';

export const UNMAPPED_SERVER_ERROR = 'unmapped-server-error';

/** Stands for the status of an error that came with no HTTP answer. */
export const NO_HTTP_STATUS = 999;

const FALLBACK_MESSAGE =
  'Não foi possível realizar esta operação. Tente novamente ou entre em contato com o suporte';

export interface ServerErrorDTO {
  readonly code: string;
  readonly errorType: number | string;
  readonly exception: string;
  readonly message: string;
  readonly originalError: string;
  readonly httpStatus: number;
  readonly url: string;
}

interface CaughtAnswer {
  status?: number;
  url?: string;
  data?: { error?: { internalCode?: number | string; message?: string } };
}

/** JSON of anything: an error's message and name are no enumerable fields, and a loop has no JSON. */
function jsonOf(value: unknown): string {
  try {
    return (
      JSON.stringify(value instanceof Error ? { name: value.name, message: value.message } : value) ?? ''
    );
  } catch {
    return String(value);
  }
}

/** A backend call that failed: the backend's own code and message where it gave one that the app knows. */
export class ServerError {
  private constructor(
    readonly code: string,
    readonly message: string,
    readonly errorType: number | string,
    readonly exception: string,
    readonly originalError: string,
    readonly http: { readonly status: number; readonly url: string },
  ) {}

  /** Takes whatever a backend call threw; never fails itself. */
  static fromServerError(caught: unknown): ServerError {
    const answer = (typeof caught === 'object' && caught !== null ? caught : {}) as CaughtAnswer;
    const http = { status: answer.status || NO_HTTP_STATUS, url: answer.url || '' };
    const body = answer.data?.error;
    const code = Number(body?.internalCode) === 0 ? undefined : body?.internalCode;

    if (body && code && ServerErrorCode[Number(code)] !== undefined) {
      return new ServerError(String(code), body.message ?? '', code, '', jsonOf(caught), http);
    }
    const exception = new Error(body ? String(code ?? 'sem código') : 'resposta sem corpo de erro');
    return new ServerError(
      code ? String(code) : UNMAPPED_SERVER_ERROR,
      `${FALLBACK_MESSAGE} [Código ${exception}]`,
      UNMAPPED_SERVER_ERROR,
      jsonOf(exception),
      jsonOf(caught),
      http,
    );
  }

  toDTO(): ServerErrorDTO {
    const { code, errorType, exception, message, originalError, http } = this;
    return { code, errorType, exception, message, originalError, httpStatus: http.status, url: http.url };
  }
}
