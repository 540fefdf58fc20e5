import { settings } from '~/settings';
import { Cancelled, Toast } from './feedback';
import { traffic } from './traffic';

const TIMEOUT = 30_000;

/** How every failed request ends; `message` is written for the person. */
export class RequestError extends Error {
  /** Whether the person has been told already. */
  shown = false;

  constructor(
    message: string,
    readonly code?: number | string,
  ) {
    super(message);
    this.name = 'RequestError';
  }
}

/** Whether the person has been told of a failure, or has chosen it: nothing more has to come of it. */
export const isExpected = (error: unknown): error is Error =>
  error instanceof Cancelled || (error instanceof RequestError && error.shown);

/** For the `catch` of an operation that nobody waits for. */
export function unlessExpected(error: unknown) {
  if (!isExpected(error)) throw error;
}

interface Envelope {
  success: boolean;
  code?: number | string;
  message?: string;
  data?: unknown;
}

let currentCompany: () => string | undefined = () => undefined;

/** Tells where to find the company that requests are about, which a switch changes before the host's cookies follow. */
export function setCompanySource(source: typeof currentCompany) {
  currentCompany = source;
}

type Query = Record<string, unknown>;

/** Reads from the service. Parameters without a value are left out. */
export function get<T = unknown>(path: string, params?: object, options: { isSilent?: boolean } = {}): Promise<T> {
  const query = Object.entries((params ?? {}) as Query)
    .filter(([, value]) => value !== undefined && value !== null)
    .map(([name, value]) => `${encodeURIComponent(name)}=${encodeURIComponent(String(value))}`)
    .join('&');
  return request(query ? `${path}?${query}` : path, { method: 'GET' }, options.isSilent);
}

/** Sends a JSON body. Fields without a value are left out; null is sent. */
export function post<T = unknown>(path: string, body: unknown = {}, options: { isSilent?: boolean } = {}): Promise<T> {
  const headers = { 'Content-Type': 'application/json' };
  return request(path, { method: 'POST', headers, body: JSON.stringify(body ?? {}) }, options.isSilent);
}

async function request<T>(path: string, init: RequestInit, isSilent = false): Promise<T> {
  try {
    return (await traffic.count(send(`${settings.serviceUrl}/${path.replace(/^\//, '')}`, init))) as T;
  } catch (error) {
    if (!isSilent && error instanceof RequestError) {
      error.shown = true;
      Toast.show(error.message);
    }
    throw error;
  }
}

async function send(url: string, init: RequestInit) {
  const aborter = new AbortController();
  const timer = setTimeout(() => aborter.abort(), TIMEOUT);
  let text: string;
  let status: number;
  try {
    // The host's sign-in travels in the phone's shared cookies.
    const companyId = currentCompany();
    const headers = companyId ? { ...init.headers, 'X-Company-Id': companyId } : init.headers;
    const response = await fetch(url, { ...init, headers, credentials: 'include', signal: aborter.signal });
    status = response.status;
    text = await response.text();
  } catch {
    throw new RequestError(
      aborter.signal.aborted ? '服务器长时间没有回应，请稍后重试' : '网络连接失败，请检查网络后重试',
    );
  } finally {
    clearTimeout(timer);
  }
  const answer = readEnvelope(text);
  if (!answer) throw new RequestError(`服务器的回应无法识别，请稍后重试`, status >= 400 ? status : undefined);
  if (!answer.success) throw new RequestError(answer.message || '操作没有成功，请稍后重试', answer.code);
  return answer.data;
}

function readEnvelope(text: string): Envelope | undefined {
  try {
    const answer = JSON.parse(text);
    return typeof answer?.success === 'boolean' ? answer : undefined;
  } catch {
    return undefined;
  }
}
