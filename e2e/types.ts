import type { Fault } from '../preview/service/types';

/** One of the ways in which `preview/params` opens a route. */
export interface Sample {
  route: string;
  index: number;
  /** Its parameters, for people to read. */
  params: string;
  /** The folder that declares the route, as `Payment/Plan` of `src/screens`. */
  feature?: string;
}

export interface Catalogue {
  samples: Sample[];
  withoutSample: Pick<Sample, 'route' | 'feature'>[];
}

/** Something that can be tapped; `kind` tells it from others of the same label. */
export interface Button {
  label: string;
  kind: string;
}

/** What somebody in a hurry does before the answer to the last tap comes: goes back, taps again, or follows a link. */
export type Hurry = 'leaves' | 'tapsAgain' | 'goesOn';

/** One start of the module. With `taps`, even none, the sample is opened over another screen. */
export interface Visit {
  sample: Sample;
  fault?: Fault;
  taps?: Button[];
  listsButtons?: boolean;
  hurry?: Hurry;
  /** Opens the sample once more above itself, for another project, and looks at what that leaves behind. */
  hasTwin?: boolean;
}

export interface Outcome {
  complaints: string[];
  /** The route that the taps led to, if they left the sample's screen. */
  ledTo?: string;
  /** What can be tapped next. */
  buttons?: Button[];
  /** What came of the last tap; `lost` is one whose button a fresh start didn't show again. */
  lastTap?: 'changed' | 'idle' | 'lost';
  /** Whether what the last tap leads to comes after an answer. */
  isWaiting?: boolean;
  /** Whether the last tap took one of several things away, so that another may have moved to its place. */
  takesOneOut?: boolean;
}

/** What `e2e/page` offers the run. */
export interface CheckPage {
  catalogue(): Catalogue;
  visit(visit: Visit): Promise<Outcome>;
}
