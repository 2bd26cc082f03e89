import type { AppendFile } from './types';
import { readBlob } from '../files/browserFiles';

export const appendFile: AppendFile = async (form, field, { uri, name, type }) => {
  form.append(field, new File([await readBlob(uri)], name, { type }));
};
