import type { ExperimentEligibility } from '../records/people';
import { refuse } from '../refuse';
import type { CustomerRequest, Request } from '../request';
import { signedIn } from '../signedIn';
import type { Experiment, World } from '../world';

const eligibility = (
  { customers, entered_by, ...experiment }: Experiment,
  subject: number | string,
): ExperimentEligibility => ({
  ...experiment,
  ...customers?.[Number(subject)],
  entered: entered_by.includes(subject),
});

function list(world: World, subject: number | string, type: Experiment['subject_type']) {
  const theirs = Object.entries(world.experiments).filter(
    ([, { subject_type, customers }]) =>
      subject_type === type && (!customers || Number(subject) in customers),
  );
  return {
    data: Object.fromEntries(
      theirs.map(([alias, experiment]) => [alias, eligibility(experiment, subject)]),
    ),
  };
}

function enter(world: World, subject: number | string, alias: unknown) {
  const experiment = world.experiments[String(alias)];
  if (!experiment) throw refuse(404);
  if (!experiment.entered_by.includes(subject)) experiment.entered_by.push(subject);
}

/** A stranger is known by an id that the app made up. */
function strangerOf({ headers }: Request) {
  if (headers['x-user-type'] !== 'Anonymous' || !headers['x-user-id'])
    throw refuse(422, 'Who asks?');
  return headers['x-user-id'];
}

/** Who has signed out is still known by an id, which brings a list and nothing else. */
const customerIdOf = (world: World, request: Request) =>
  request.headers.authorization || !request.headers['x-user-id']
    ? signedIn(world, request).customer.id
    : Number(request.headers['x-user-id']);

export const listForCustomer = (world: World, request: Request) =>
  list(world, customerIdOf(world, request), 'customer');
export const listForStranger = (world: World, request: Request) =>
  list(world, strangerOf(request), 'anonymous_user');
export const enterCustomer = (world: World, { customer, body }: CustomerRequest) =>
  enter(world, customer.id, body.alias);
export const enterStranger = (world: World, request: Request) =>
  enter(world, strangerOf(request), request.body.alias);

export const readVariations = (world: World, { customer }: CustomerRequest) => ({
  variations: world.tamberlyn[customer.id] ?? {},
});
