/*
 * Says how far a stage has come; None is zero and therefore what a new controller starts with.
 */
namespace ROzuredura;

public enum StageStatusType { None, InitializingStage, PlayingBeforeFadeIn, Playing, StopPlaying }
