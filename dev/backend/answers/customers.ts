import { instantIn } from '../instant';
import { sealPassword } from '../passwords';
import { refuse, refuseField } from '../refuse';
import type { CustomerRequest, Request } from '../request';
import type { Account, World } from '../world';
import { customerRecord } from './customerRecord';
import { firstGroup } from './favorites';
import { byEmail, openSession } from './tokens';

/** A customer who has chosen nothing yet. */
export function addCustomer(world: World, details: Partial<Account>): Account {
  const customer: Account = {
    id: world.next_ids.customer++,
    name: '',
    email: '',
    phone: '',
    created_at: instantIn(0),
    order_delivery_type: 'standard',
    features: { ...world.settings.features },
    addresses: {},
    favorites: [firstGroup(world.next_ids.favorites_group++)],
    second_factor: { status: 'off', channels: [] },
    social_identities: [],
    ...details,
  };
  world.customers[customer.id] = customer;
  return customer;
}

/** What somebody who registers has typed, if it will do. */
export function readRegistration(world: World, { body }: Request) {
  const { name, email, password } = body;
  if (typeof name !== 'string' || !name.trim()) throw refuse(422, 'Please enter your name.');
  if (typeof email !== 'string' || !email.includes('@'))
    throw refuse(422, 'Please enter a valid email address.');
  if (typeof password !== 'string' || !password) throw refuse(422, 'Please enter a password.');
  if (byEmail(world, email)) throw refuse(422, 'Username has already been taken.');
  return { name, email, password: sealPassword(password) };
}

export const read = (world: World, { customer }: CustomerRequest) =>
  customerRecord(world, customer);

export function register(world: World, request: Request) {
  const customer = addCustomer(world, readRegistration(world, request));
  return { ...customerRecord(world, customer), oauth_data: openSession(world, customer) };
}

/** The profile comes in the query, a device in the body. */
export function update(world: World, { customer, query, body }: CustomerRequest) {
  const { name = customer.name, email = customer.email, phone = customer.phone } = query;
  const namesake = byEmail(world, email);
  if (namesake && namesake !== customer) throw refuseField('username', 'has already been taken');
  if (query.name !== undefined && !name.trim()) throw refuseField('name', 'can’t be blank');
  if (query.email !== undefined && !email.includes('@')) throw refuseField('email', 'is invalid');
  Object.assign(customer, { name, email, phone });
  if (body.device_token) customer.device = body as unknown as Account['device'];
}
