import type { CarFamily } from '#data/models/enumerations.ts';

/** Why a call did not succeed; `message` is for the user. */
export type ApiFailure = ServerFailure | VinLookupFailure | UnexpectedFailure;

/** Nothing was sent, the session has expired, or the backend refuses and says why. */
interface ServerFailure {
  readonly kind: 'server';
  readonly message: string;
  readonly code: string | null;
  /** Of the answer, if there was one. */
  readonly status?: number;
}

/** The backend knows nothing of a chassis number, or sends its owner elsewhere. */
export interface VinLookupFailure {
  readonly kind: 'vinLookup';
  readonly message: string;
  readonly code: string;
  readonly family: CarFamily | null;
  readonly url: string | null;
}

/** No answer, or one that says nothing. */
interface UnexpectedFailure {
  readonly kind: 'unexpected';
  readonly message: string;
  readonly serverLikelyDown: boolean;
  /** Of the answer, if there was one. */
  readonly status?: number;
}

/** Somebody on the way gave up waiting for the backend. */
export const timeOuts: readonly (number | undefined)[] = [408, 504, 599];

/** Whether no answer came: nobody knows what has become of the request, nor whether more will. */
export const isLost = (failure: ApiFailure): boolean =>
  failure.kind !== 'vinLookup' && (failure.status === undefined || timeOuts.includes(failure.status));

/** Whether the backend may have done what it was asked all the same: only its answer was lost. */
export const mayHaveBeenDone = (failure: ApiFailure): boolean =>
  failure.kind === 'unexpected' || (failure.kind === 'server' && timeOuts.includes(failure.status));

/** Whether the backend itself has answered, however little it says. */
export const isAnswered = (failure: ApiFailure): boolean =>
  !mayHaveBeenDone(failure) && (failure.kind !== 'server' || failure.status !== undefined);

/** Whether the backend has looked and says no, which a lost connection or the end of the session doesn't. */
export const isRefusal = (failure: ApiFailure): boolean =>
  isAnswered(failure) && !(failure.kind === 'server' && failure.status === 401);
