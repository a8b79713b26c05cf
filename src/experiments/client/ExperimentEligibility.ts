/** An experiment, as the service describes it to whoever may take part. */
export interface ExperimentEligibility {
  /** How many of a thousand take part. */
  tpe: number;
  /** Variants beside variant 0. */
  num_variants: number;
  hash_version: number;
  /** "anonymous_user" for visitors, everything else for customers. */
  subject_type: string;
  /** Whether new customers take part, too: those with a greater id than `last_external_subject_id`. */
  add_new_subjects: boolean;
  last_external_subject_id?: number | null;
  /** Statuses of a subscription that may take part. Absent: all. */
  valid_statuses?: string[];
  /** Whether the service knows that this subject takes part. */
  entered?: boolean;
  /** Counts on staging only. */
  variant_override?: number | null;
}
export type Experiments = Record<string, ExperimentEligibility>;

export const ANONYMOUS = 'anonymous';
/** The customer's id, or that there is none. */
export type UserId = number | typeof ANONYMOUS;

/** Nobody is new where there is no last id to compare with. */
export const isNewSubject = (userId: UserId, experiment: ExperimentEligibility) =>
  userId !== ANONYMOUS && userId > (experiment.last_external_subject_id ?? Infinity);
