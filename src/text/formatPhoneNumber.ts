/** "(555) 123-4567", or null for anything but ten digits. */
export function formatPhoneNumber(value: unknown) {
  const digits = String(value).replace(/\D/g, '');
  return digits.length === 10
    ? `(${digits.slice(0, 3)}) ${digits.slice(3, 6)}-${digits.slice(6)}`
    : null;
}
