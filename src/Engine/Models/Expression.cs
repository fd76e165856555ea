/*
 * Names the faces that FaceOf.Find turns into eyes and mouth.
 */
namespace ROzuredura.Engine;

public enum Expression { Normal, Angry, Smile, Sleep, Disappoint, Happy, Fury, LookLeft, LookRight, Proud, Hurt }
