import { cardBehind, countCardsBehind } from './deckLayout';

test('one card less than the passes lies behind the front one, seven at most', () => {
  expect([0, 1, 3, 8, 9].map(countCardsBehind)).toEqual([0, 0, 2, 7, 7]);
});

test('the nearer a card, the wider, lower and darker it is, and the sooner it appears', () => {
  expect([0, 1].map((place) => cardBehind(place, 2))).toEqual([
    { inset: 24, top: 0, color: 'rgb(160, 151, 184)', appearsAt: 0.5 },
    { inset: 12, top: 8, color: 'rgb(98, 84, 120)', appearsAt: 0 },
  ]);
});
