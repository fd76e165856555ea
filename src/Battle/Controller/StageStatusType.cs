namespace ROzuredura;

public enum StageStatusType { None, InitializingStage, PlayingBeforeFadeIn, Playing, StopPlaying }

public enum StageFailType { AllDead, TimeOver }

/// <summary>A step that a stage start waits for.</summary>
public delegate IEnumerator<Wait> YieldEventHandler();
