/*
 * Holds one look for its object and puts it on when Apply is called. Apply switches the object on
 * or off, then writes the fields that are set to the graphics, control and particle system it
 * finds on the same node. Components are looked up when first needed and then kept.
 */
namespace ROzuredura;

/// <summary>The look of its object in one kind of state. What is left out does not change.</summary>
public sealed class CompGUIStateElement : Component
{
    public StateType stateType = StateType.Enable;
    public bool isActive = true;
    public Sprite? sprite, texture;
    public Color? color;

    /// <summary>A string id when the object has a localiser.</summary>
    public string? text;
    public bool? interactable;

    /// <summary>Starts the particles of the object, with or without those below it.</summary>
    public bool? playParticleSystem;
    public OutlineData? outlineData;

    private Image? _image;
    private RawImage? _rawImage;
    private Text? _text;
    private Control? _selectable;
    private JGuiLocalization? _localization;
    private ParticleSystem? _particleSystem;

    public readonly record struct OutlineData(Color effectColor, float effectDistance);

    public void Apply()
    {
        Node.SetActive(isActive);
        // A look that hides the object ends here; its colours, text and particles are not applied.
        if (!isActive) return;
        if ((_image ??= Node.Get<Image>()) is { } image)
        {
            image.sprite = sprite ?? image.sprite;
            image.color = color ?? image.color;
        }
        if ((_rawImage ??= Node.Get<RawImage>()) is { } rawImage)
        {
            rawImage.texture = texture ?? rawImage.texture;
            rawImage.color = color ?? rawImage.color;
        }
        if ((_text ??= Node.Get<Text>()) is { } label) Apply(label);
        // Null leaves the control as it is, while false is a value and turns it off.
        if (interactable is { } canPress) (_selectable ??= Node.Get<Control>())?.interactable = canPress;
        // False still starts the object's own particles, just without those below; only null
        // starts nothing.
        if (playParticleSystem is { } withChildren) (_particleSystem ??= Node.Get<ParticleSystem>())?.Play(withChildren);
    }

    private void Apply(Text p_Label)
    {
        // With a localiser the text is stored there as an id, and Apply has to follow to show it.
        // Without one it is shown as written, and an empty text clears the label.
        if (text != null && (_localization ??= Node.Get<JGuiLocalization>()) is { } localization)
        {
            localization.strId = text;
            localization.Apply();
        }
        else if (text != null)
        {
            p_Label.text = text;
        }
        p_Label.color = color ?? p_Label.color;
        // The style is replaced by a copy in which only the outline differs.
        if (outlineData is { } outline) p_Label.style = p_Label.style with { Outline = outline.effectDistance, OutlineColor = outline.effectColor };
    }
}
