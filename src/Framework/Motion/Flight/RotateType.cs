/*
 * Tells Compute_Rotation where a flight takes its rotation from.
 */
namespace ROzuredura;

public enum RotateType { None, MovingDirection, StartToEndDirection, CopyTargetTransform, LookAtTargetTransform }
