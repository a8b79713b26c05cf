import { demoExperiments } from '../../dev/backend/demo/experiments';
import { startWorld } from '../../test/backEnd';
import { deviceStorage } from '../platform/deviceStorage';
import { ExperimentationService } from './ExperimentationService';

const CAROUSEL = 'onboarding-carousel';
const { initialize, initializeSafely, getVariation, getAnonymousId, cleanup } =
  ExperimentationService;
const pass = (seconds: number) => jest.advanceTimersByTimeAsync(seconds * 1000);
const MINUTE = 60;
const start = (isCarouselOn = true) =>
  startWorld({ experiments: { [CAROUSEL]: { tpe: isCarouselOn ? 1000 : 0 } } });

beforeEach(async () => {
  cleanup();
  await deviceStorage.clear();
});

test('a visitor sees the carousel on the first start, keeps their id on the next, and is counted once', async () => {
  const world = start();
  await initializeSafely();
  expect([getVariation(CAROUSEL), getVariation(CAROUSEL)]).toEqual([1, 1]);
  const id = await getAnonymousId();
  await pass(0);
  expect(world.requests).toHaveLength(3); // who they are, what is on, that they take part
  expect(world.experiments[CAROUSEL]?.entered_by).toEqual([id]);

  cleanup();
  await initializeSafely();
  expect(getVariation(CAROUSEL)).toBe(1);
  expect(await getAnonymousId()).toBe(id);
  expect(world.requests).toHaveLength(3);
});

test('an entry that the service did not hear of is told again', async () => {
  const world = start();
  await initialize();
  world.isDown = true;
  getVariation(CAROUSEL);
  await pass(0);
  world.isDown = false;
  getVariation(CAROUSEL);
  await pass(0);
  expect(world.experiments[CAROUSEL]?.entered_by).toHaveLength(1);
});

test.each([
  ['answers after 4 s', 4, 1],
  ['answers after 6 s', 6, 0],
])('a service that %s holds nobody up for more than 3', async (_, seconds, variation) => {
  const world = start();
  world.faults.push({
    match: '/experimentation/v1/anonymous_users/eligibility',
    delay_ms: seconds * 1000,
  });
  const began = Date.now();
  const ready = initializeSafely().then(() => Date.now() - began);
  await pass(7);
  expect(await ready).toBe(3000);
  expect(getVariation(CAROUSEL)).toBe(variation);
});

test('a list that comes for a former user is dropped', async () => {
  const world = start();
  world.faults.push({ match: '/experimentation/v1/anonymous_users/eligibility', delay_ms: 2000 });
  void initialize();
  await pass(1);
  await initialize(1001); // known by the id alone
  await pass(2);
  expect(getVariation(CAROUSEL)).toBe(0);
  expect(getVariation('store-labels')).toBe(1);
  expect(await getAnonymousId()).toBeUndefined();
  expect(await deviceStorage.getItem('expAssignments')).toContain('"userId":1001');
});

test('a list that may not be kept leaves the former one in force', async () => {
  const world = start();
  await initialize();
  const answer = globalThis.fetch;
  globalThis.fetch = async (...sent) =>
    new Response((await answer(...sent)).body, { headers: { 'cache-control': 'no-cache' } });
  world.experiments[CAROUSEL]!.tpe = 0;
  await pass(10 * MINUTE);
  expect(world.requests.filter(({ method }) => method === 'GET')).toHaveLength(2);
  expect(getVariation(CAROUSEL)).toBe(1);
});

test('who opens the app signed in is asked for once', async () => {
  const world = start();
  await Promise.all([initializeSafely(1001), initialize(1001)]);
  await initialize(1001);
  expect(world.requests).toHaveLength(1);
});

test('nothing is asked for a user who is replaced at once', async () => {
  const world = start();
  await Promise.all([initialize(1002), initialize(1001)]);
  expect(world.requests).toHaveLength(1);
});

test('two failures in a row end the refreshing, late answers do not, and a list counts for an hour', async () => {
  const world = start();
  const countLists = () => world.requests.filter(({ method }) => method === 'GET').length;
  await initialize();
  world.faults.push({ match: '*', delay_ms: 6000, times: 3 });
  await pass(30 * MINUTE + 20);
  expect(countLists()).toBe(4);
  world.faults = [];
  world.isDown = true;
  expect(getVariation(CAROUSEL)).toBe(1);
  await pass(29 * MINUTE);
  expect(getVariation(CAROUSEL)).toBe(1);
  await pass(2 * MINUTE);
  expect(getVariation(CAROUSEL)).toBe(0);
  await pass(60 * MINUTE);
  expect(countLists()).toBe(6);
});

test.each([
  ['a minute ago', {}, 1, 0],
  ['a minute ago by a newer version', { version: '4.2.0' }, 1, 0],
  ['by another major version', { version: '5.0.0' }, 0, 1],
  ['for somebody else', { userId: 1002 }, 0, 1],
  ['59 minutes ago', { updatedAt: Date.now() - 59 * 60_000 }, 0, 1],
])('a list stored %s while the service is down', async (_, details, variation, requests) => {
  const world = startWorld({ isDown: true });
  const record = { version: '4.0.8', userId: 1001, updatedAt: Date.now(), data: demoExperiments() };
  await deviceStorage.setItem('expAssignments', JSON.stringify({ ...record, ...details }));
  await initialize(1001);
  expect(getVariation('store-labels')).toBe(variation);
  expect(world.requests).toHaveLength(requests);
});
