export type Phone = typeof import('./phone.web').phone;

declare global {
  /** The scripted phone of the browser and of tests. The app itself never uses it, and real phones have none. */
  var phone: Phone;
}
