/** iOS refuses links with the blanks and brackets that people write into numbers. */
export function telephoneLink(phoneNumber: string): string {
  return `tel:${phoneNumber.replace(/[^\d+]/g, '')}`;
}
