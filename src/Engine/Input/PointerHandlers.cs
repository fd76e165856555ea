namespace ROzuredura.Engine;

// A component that implements one of these hears of the pointer over its own graphic or over any below it that nobody nearer answers for.

public interface IPointerDown { void OnPointerDown(PointerEvent e); }

public interface IPointerUp { void OnPointerUp(PointerEvent e); }

/// <summary>Pressed and let go over the same object, with no drag in between.</summary>
public interface IPointerClick { void OnPointerClick(PointerEvent e); }

public interface IPointerEnter { void OnPointerEnter(PointerEvent e); }

public interface IPointerExit { void OnPointerExit(PointerEvent e); }

public interface IBeginDrag { void OnBeginDrag(PointerEvent e); }

public interface IDrag { void OnDrag(PointerEvent e); }

public interface IEndDrag { void OnEndDrag(PointerEvent e); }

public interface IScroll { void OnScroll(PointerEvent e); }

/// <summary>Chosen without the pointer: by Return.</summary>
public interface ISubmit { void OnSubmit(); }
