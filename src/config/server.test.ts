import { findServer } from './server.native';

test.each([
  ['http://localhost:4000', 'http://192.168.1.7:8081/index.bundle', 'http://192.168.1.7:4000'],
  ['http://localhost:4000', 'http://10.0.2.2:8081/index.bundle', 'http://10.0.2.2:4000'],
  ['http://localhost:4000', 'file:///app.bundle', 'http://localhost:4000'],
  ['https://shop.example.com', 'http://10.0.2.2:8081/index.bundle', 'https://shop.example.com'],
])('%s is for a phone with code from %s: %s', (address, codeAddress, server) =>
  expect(findServer(address, codeAddress)).toBe(server),
);
