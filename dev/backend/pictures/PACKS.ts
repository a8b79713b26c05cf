import type { Pack } from '../shop/goods';

/** On a square of 512: the outline, the darker lid, and where the lettering and the label go. */
interface Shape {
  body: string;
  lid: string;
  /** The width that lettering has. */
  room: number;
  /** The middles of the brand and of the product's name. */
  brand: [x: number, y: number];
  name: [x: number, y: number];
  label: [x: number, y: number, radius: number];
}

const upright = (room: number, top: number, radius: number) =>
  ({
    room,
    brand: [256, top],
    name: [256, top + 58],
    label: [256, top + 104 + radius, radius],
  }) satisfies Partial<Shape>;

export const PACKS: Record<Pack, Shape> = {
  carton: {
    body: 'M156 140l34-62v-30h132v30l34 62v320q0 12-12 12H168q-12 0-12-12z',
    lid: 'M190 48h132v30H190z',
    ...upright(172, 178, 84),
  },
  box: {
    body: 'M126 52h260q10 0 10 10v400q0 10-10 10H126q-10 0-10-10V62q0-10 10-10z',
    lid: 'M116 62q0-10 10-10h260q10 0 10 10v18H116z',
    ...upright(230, 126, 106),
  },
  bag: {
    body: 'M116 56h280q-22 200 6 416H110q28-216 6-416z',
    lid: 'M116 56h280l-3 26H119z',
    ...upright(210, 132, 102),
  },
  jar: {
    body: 'M170 120h172q40 20 40 64v248q0 40-40 40H170q-40 0-40-40V184q0-44 40-64z',
    lid: 'M166 72h180q8 0 8 8v42H158V80q0-8 8-8z',
    ...upright(204, 176, 86),
  },
  bottle: {
    body: 'M228 70h56v36q70 28 70 80v256q0 30-30 30H188q-30 0-30-30V186q0-52 70-80z',
    lid: 'M228 34h56q6 0 6 6v34h-68V40q0-6 6-6z',
    ...upright(168, 186, 80),
  },
  wine: {
    body: 'M236 60h40v70q58 30 58 96v230q0 16-16 16H194q-16 0-16-16V226q0-66 58-96z',
    lid: 'M238 20h36q5 0 5 5v76h-46V25q0-5 5-5z',
    ...upright(134, 224, 64),
  },
  can: {
    body: 'M164 96h184l20 28v322l-20 26H164l-20-26V124z',
    lid: 'M166 78h180q8 0 8 9t-8 9H166q-8 0-8-9t8-9z',
    ...upright(190, 164, 88),
  },
  tub: {
    body: 'M96 140h320l-30 312q-2 20-22 20H148q-20 0-22-20z',
    lid: 'M94 100h324q10 0 10 10v34H84v-34q0-10 10-10z',
    ...upright(230, 184, 84),
  },
  tray: {
    body: 'M66 168h380q30 0 30 30v244q0 30-30 30H66q-30 0-30-30V198q0-30 30-30z',
    lid: 'M36 204v-6q0-30 30-30h380q30 0 30 30v6z',
    room: 176,
    brand: [146, 296],
    name: [146, 360],
    label: [352, 336, 104],
  },
};
