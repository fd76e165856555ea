namespace ROzuredura.Engine;

/// <summary>Something to press. Its whole rectangle catches touches, and everything on its object shrinks a little while it is held.</summary>
public abstract class Control : Component, IPointerDown
{
    private const float PressedScale = 0.93f, Stiffness = 900, Damping = 32;

    private float _press, _speed;

    public bool interactable { get; set; } = true;

    public Color normalColor { get; set; } = Color.White;
    public Color highlightedColor { get; set; } = Color.White;
    public Color disabledColor { get; set; } = Color.Of(0xB4AEC4, 0.8f);

    /// <summary>Held down with the pointer still over it.</summary>
    public bool IsPressed => interactable && IsRunning && Node.Stage.Input.Events.IsPressing(Node);

    public bool IsHovered => IsRunning && Handlers.IsWithin(Node.Stage.Input.Events.Hovered, Node);

    public virtual void OnPointerDown(PointerEvent e) { }

    internal Color Tint => !interactable ? disabledColor : IsHovered ? highlightedColor : normalColor;

    /// <summary>To be called before the player's wish is done: what follows may take the control away.</summary>
    protected void TellUsed() => Node.Stage.Input.Events.TellUsed(this);

    /// <summary>A spring, so that a short tap is seen and the release swings a little.</summary>
    internal float AdvanceScale(float seconds)
    {
        float target = IsPressed && Shrinks ? 1 : 0;
        if (_press == target && _speed == 0) return 1 + (PressedScale - 1) * _press;
        for (float left = Math.Min(seconds, 0.1f); left > 0; left -= 0.008f)
        {
            float step = Math.Min(left, 0.008f);
            _speed += ((target - _press) * Stiffness - _speed * Damping) * step;
            _press += _speed * step;
        }
        if (Math.Abs(_press - target) < 0.002f && Math.Abs(_speed) < 0.05f) (_press, _speed) = (target, 0);
        return 1 + (PressedScale - 1) * _press;
    }

    protected virtual bool Shrinks => false;
}
