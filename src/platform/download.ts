/** Browsers only: hands a file to the person, who finds it among the downloads. */
export const download = (content: Blob, name: string): void => {
  const link = Object.assign(document.createElement('a'), { href: URL.createObjectURL(content), download: name });
  link.click();
  // Some browsers read the content only after the click.
  setTimeout(() => URL.revokeObjectURL(link.href), 60_000);
};
