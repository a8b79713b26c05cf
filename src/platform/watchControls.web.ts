const ROLES = ['button', 'checkbox', 'link', 'menuitem', 'option', 'radio', 'switch', 'tab'];
const CONTROLS = ROLES.map((role) => `[role=${role}]`).join();
/** How far a focus ring reaches beyond its control. */
const RING = 4;
const ONE_LINE = 48;
const WALKING = /^(Tab|Arrow)/;

/** Marks what the pointer or the focus comes to with what a style sheet cannot find out. `index.html` has the looks. */
export function watchControls() {
  keepPlace();
  addEventListener('pointerover', ({ target, pointerType }) => {
    const control = pointerType !== 'touch' && (target as Element).closest<HTMLElement>(CONTROLS);
    if (control) control.dataset.hover = shapeOf(control);
  });
  // A ring shows whoever walks by keys where they are. Browsers draw one also where the app itself has put the focus,
  // at the start, and after every text that was typed on a phone.
  const { dataset } = document.documentElement;
  addEventListener('keydown', ({ key }) => WALKING.test(key) && (dataset.walks = ''), true);
  addEventListener('pointerdown', () => delete dataset.walks, true);
  // Once the browser has scrolled it into view.
  addEventListener('focusin', ({ target }) =>
    requestAnimationFrame(() => {
      if (target instanceof Element) target.toggleAttribute('data-at-edge', isAtEdge(target));
    }),
  );
}

/**
 * Whoever leaves a field by Escape or Enter walks on from there. Safari's engine would begin at the top: it forgets the
 * place once nothing has the focus.
 */
function keepPlace() {
  let left: Element | undefined;
  addEventListener('focusout', ({ target }) => (left = target as Element));
  // A click on bare text leaves the field, too, and the walk goes on from that text.
  for (const type of ['focusin', 'mouseup']) addEventListener(type, () => (left = undefined), true);
  const standIn = ({ key, shiftKey }: KeyboardEvent) => {
    if (key !== 'Tab' || !left) return;
    const place = document.createElement('span');
    place.tabIndex = -1;
    if (shiftKey) left.before(place);
    else left.after(place);
    place.addEventListener('blur', () => place.remove());
    place.focus({ preventScroll: true });
    if (document.activeElement !== place) place.remove(); // a covered screen takes no focus
  };
  addEventListener('keydown', standIn, true);
}

/** A bare text or icon ends with its ink: its shade needs some room around it. */
function shapeOf(control: HTMLElement) {
  const { display, paddingLeft, borderLeftWidth, backgroundColor, position, cursor } =
    getComputedStyle(control);
  if (cursor === 'zoom-in') return 'picture'; // the lens says it, and a shade would dull the picture
  if (control.offsetHeight >= innerHeight) return 'overlay'; // a shade would dull the whole window
  if (display === 'inline') return 'words';
  const hasBox =
    paddingLeft !== '0px' || borderLeftWidth !== '0px' || backgroundColor !== 'rgba(0, 0, 0, 0)';
  const liesBehindContent = position === 'absolute' && control.childElementCount <= 1;
  const isBare = !hasBox && !liesBehindContent && control.offsetHeight <= ONE_LINE;
  return isBare && control.role !== 'tab' ? 'bare' : 'box';
}

function isAtEdge(control: Element) {
  const { top, left, bottom, right } = control.getBoundingClientRect();
  return Math.min(top, left, innerHeight - bottom, innerWidth - right) < RING;
}
