namespace ROzuredura.Engine;

/// <summary>What a component class means to the walk over a canvas, found once for each class.</summary>
internal enum UiRole : byte { None, Graphic, Control, Catcher, Group, Clip, List, Canvas }
