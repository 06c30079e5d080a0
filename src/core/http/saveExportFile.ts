import { format } from 'date-fns/format';
import { saveFile } from '@/platform/files';
import { rejectRefusal } from './rejectRefusal';

/** Keeps an answer in the download folder, under a name that tells when it came. A refusal is thrown, not saved. */
export async function saveExportFile(
  { data }: { data: Blob },
  fileName = '',
  { fileType = 'xlsx' } = {},
): Promise<void> {
  await rejectRefusal(data);
  await saveFile(`${fileName || 'sheet'}-${format(Date.now(), 'dd-MM-yyyy,HH:mm:ss')}.${fileType}`, data);
}
