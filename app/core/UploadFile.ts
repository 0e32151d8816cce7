const UPLOAD_TYPE = 'multipart/form-data';

const isFile = (value: unknown) =>
  value instanceof UploadFile || (value as UploadFile | null)?.type === UPLOAD_TYPE;

/** A local file as the value of a request's parameter. */
export class UploadFile {
  constructor(
    readonly uri: string,
    readonly name: string,
    readonly type = UPLOAD_TYPE,
  ) {}

  /** True for a file and for a list that holds one. */
  static isUploadFile(value: unknown): value is UploadFile | UploadFile[] {
    return value instanceof UploadFile || (Array.isArray(value) && value.some(isFile));
  }
}
