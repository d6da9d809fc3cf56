/** The id of the admission report that a web page shows, if it shows one. */
export function getAdmissionReportId(address: string): string | undefined {
  const [page = ''] = address.split('#');
  const [path = '', query = ''] = page.split('?');
  if (!path.replace(/\/$/, '').endsWith('/admissionReport')) return undefined;
  const id = /(?:^|&)id=([^&]*)/.exec(query)?.[1];
  if (!id) return undefined;
  try {
    return decodeURIComponent(id);
  } catch {
    return id;
  }
}
