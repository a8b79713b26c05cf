import { addressKind } from './addressKind';

test.each([
  ['https://help.example.com/?a=tel:1', 'page'],
  ['HTTP://example.com', 'page'],
  ['tel:+15550100199', 'contact'],
  ['mailto:help@example.com', 'contact'],
  ['sms:555?body=Hello', 'contact'],
  ['javascript:alert("https://")', undefined],
  ['java\nscript:alert(1)//https://', undefined],
  ['intent://pay#Intent;scheme=https;end', undefined],
  ['file:///etc/hosts', undefined],
  ['data:text/html,<script>', undefined],
  ['', undefined],
])('%s is opened as: %s', (address, kind) => expect(addressKind(address)).toBe(kind));
