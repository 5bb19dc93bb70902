/** The screen in CSS pixels, an on-screen keyboard included. */
export interface ScreenSize {
  readonly width: number;
  readonly height: number;
}

/** What a screen may ask about the space it has. */
export interface Layout {
  /** The phone class: up to 450 wide. */
  readonly isPhoneBreakpoint: boolean;
  readonly isPortraitTablet: boolean;
  /** A phone or a portrait tablet: one column, and sheets in place of dialogs. */
  readonly isCompactLayout: boolean;
  /** The shorter side is under 600. */
  readonly isNarrowScreen: boolean;
}

export function layoutOf({ width, height }: ScreenSize): Layout {
  const isPhoneBreakpoint = width <= 450;
  // A square screen counts as portrait.
  const isPortrait = height >= width;
  return {
    isPhoneBreakpoint,
    isPortraitTablet: !isPhoneBreakpoint && isPortrait,
    isCompactLayout: isPhoneBreakpoint || isPortrait,
    isNarrowScreen: Math.min(width, height) < 600,
  };
}

interface ScreenValues<Value> {
  phone: Value;
  /** For landscape tablets and desktops; also for portrait tablets when they have no value of their own. */
  large?: Value;
  portraitTablet?: Value;
}

export function valueByScreenSize<Value>(layout: Layout, { phone, large, portraitTablet }: ScreenValues<Value>): Value {
  if (layout.isPortraitTablet) return portraitTablet ?? large ?? phone;
  return layout.isCompactLayout ? phone : (large ?? phone);
}

/** Beyond this size a window shows more space, not bigger space. */
const largestScreen: ScreenSize = { width: 1920, height: 1366 };
const lowestHeight = 700;

/** The drawings know a phone and a tablet lying on its side; a tablet held upright is the same one turned. */
function designSizeFor(width: number, height: number): ScreenSize {
  if (width < 600) return { width: 430, height: 932 };
  return height > width ? { width: 800, height: 1280 } : { width: 1280, height: 800 };
}

/** One design unit in CSS pixels: by width, by height, and by the smaller factor. */
export function designUnits({ width, height }: ScreenSize): { w: number; h: number; r: number } {
  const design = designSizeFor(width, height);
  const w = Math.min(width, largestScreen.width) / design.width;
  const h = Math.min(Math.max(height, lowestHeight), largestScreen.height) / design.height;
  return { w, h, r: Math.min(w, h) };
}
