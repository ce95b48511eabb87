/** Who may talk to whom, as flags. */
export enum StrategyRules {
  PARENT_TO_CHILD = 1,
  CHILD_TO_PARENT = 2,
  TO_OTHER_CONTEXT = 4,
  MODEL_TO_MODEL = 8,
  MODEL_TO_VIEW = 16,
  MODEL_TO_CONTROLLER = 32,
  VIEW_TO_MODEL = 64,
  VIEW_TO_VIEW = 128,
  VIEW_TO_CONTROLLER = 256,
  CONTROLLER_TO_MODEL = 512,
  CONTROLLER_TO_VIEW = 1024,
  CONTROLLER_TO_CONTROLLER = 2048,
  ALL = 4095,
  /** Models and views do not talk to each other. */
  DEFAULT = ALL & ~MODEL_TO_VIEW & ~VIEW_TO_MODEL,
}
