import type { KeptPairing, Shopper, World } from '../world';

const FIRST_ID = 31;
/** From this one on they are Ana's preferred shoppers. */
const FIRST_PREFERRED = 33;
const FACES = ['👩', '🧔', '👨', '👱', '🧕', '🧑', '👵', '👳'];
const NAMES =
  `Ana Ruiz, Theo Marsh, Omar Haddad, Priya Nair, Lucas Berg, Noor Aziz, Mei Tanaka, Ruth Keller,
  Arjun Rao, Sofia Rossi, Jonas Falk, Ivan Petrov, Elsa Lund, Amina Diallo, Kai Moana, Edith Brook, Ravi Singh,
  Clara Weiss, Hugo Blanc, Mateo Cruz, Freya Holm, Layla Karim, Robin Shaw, Greta Stein, Harjit Gill, Nina Sole,
  Pablo Vidal`.split(/,\s+/);

const EXCEPTIONS: Record<number, Partial<Shopper>> = {
  31: { chosen_name: 'Annie', chosen_name_entered: true },
  32: { image_url: null },
  35: { image_url: null },
  37: { image_url: '/media/moved-away.jpg' },
  41: { name: '', last_name: '' },
};

export function demoShoppers(): World['shoppers'] {
  const shoppers = NAMES.map((name, at): Shopper => {
    const id = FIRST_ID + at;
    return {
      id,
      name,
      last_name: name.split(' ')[1]!,
      chosen_name: '',
      chosen_name_entered: false,
      face: FACES[at % FACES.length]!,
      image_url: `/media/240x240/shopper-${id}.png`,
      ...EXCEPTIONS[id],
    };
  });
  return Object.fromEntries(shoppers.map((one) => [one.id, one]));
}

export const anasPairings = ({ shoppers }: World): KeptPairing[] =>
  Object.values(shoppers)
    .filter(({ id }) => id >= FIRST_PREFERRED)
    .map(({ id }) => ({ id: 8000 + id, shopper_id: id, state: 'requested' }));
