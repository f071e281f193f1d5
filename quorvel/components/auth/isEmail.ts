const ordinary = '[^\\s()[\\]<>.,;:@"]';
const localPart = `(?:${ordinary}+(?:\\.${ordinary}+)*|".+")`;
const domain = `(?:${ordinary}+\\.)+${ordinary}{2,}`;
const email = new RegExp(`^${localPart}@${domain}$`);

/** Finds slips of the thumb. Whether the address exists is for the server to say. */
export function isEmail(text: string): boolean {
  return email.test(text);
}
