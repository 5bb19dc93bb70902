/** The outcome of a request. Repositories answer it in place of throwing. */
export type Result<Value, Failure> = SuccessResult<Value> | FailureResult<Failure>;

export interface SuccessResult<Value> {
  readonly ok: true;
  readonly value: Value;
}

export interface FailureResult<Failure> {
  readonly ok: false;
  readonly failure: Failure;
}

export const success = <Value>(value: Value): SuccessResult<Value> => ({ ok: true, value });
export const failure = <Failure>(reason: Failure): FailureResult<Failure> => ({ ok: false, failure: reason });
