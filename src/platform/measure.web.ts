import { UIManager } from 'react-native';

interface Question {
  node: HTMLElement;
  tell: (
    ...numbers: [x: number, y: number, width: number, height: number, left: number, top: number]
  ) => void;
}
let questions: Question[] = [];

/**
 * Stands behind every `onLayout` and `measure`. The library's own adds up the places of all boxes around an element,
 * for each element anew: some five hundred reads, and a shelf that is drawn has ten elements to measure, in mid-scroll.
 * Those that are asked for together share the sums here.
 */
function measure(node: Question['node'], tell: Question['tell']) {
  questions.push({ node, tell });
  if (questions.length === 1) setTimeout(answer);
}

function answer() {
  const asked = questions.filter(({ node }) => node.isConnected);
  questions = [];
  const placeOf = placesInPage();
  for (const { node, tell } of asked) {
    const { offsetWidth: width, offsetHeight: height } = node;
    const [left, top] = placeOf(node);
    const [outerLeft, outerTop] = placeOf(node.parentNode as HTMLElement);
    // Each by itself, so that one that fails leaves the others alone.
    queueMicrotask(() => tell(left - outerLeft, top - outerTop, width, height, left, top));
  }
}

type Place = [left: number, top: number];

/** Finds places without regard to transforms, as phones do. It remembers what lies inside of each box's edges. */
function placesInPage() {
  const insides = new Map<Element | null, Place>([[null, [-scrollX, -scrollY]]]);
  const placeOf = ({ offsetLeft, offsetTop, offsetParent }: HTMLElement): Place => {
    const [left, top] = insideOf(offsetParent as HTMLElement | null);
    return [left + offsetLeft, top + offsetTop];
  };
  const insideOf = (box: HTMLElement | null): Place => {
    const known = insides.get(box);
    if (known) return known;
    const [left, top] = placeOf(box!);
    const { clientLeft, clientTop, scrollLeft, scrollTop } = box!;
    const inside: Place = [left + clientLeft - scrollLeft, top + clientTop - scrollTop];
    insides.set(box, inside);
    return inside;
  };
  return placeOf;
}

Object.assign(UIManager, { measure });
