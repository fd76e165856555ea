/*
 * Shows a level and a ring, either at once through Set or as a rise through Play. Play leaves the
 * movement to compSlideUpDirector, whose events come back here: each value moves the ring, and
 * running over starts the effect and changes the number.
 */
using System.Globalization;

namespace ROzuredura;

/// <summary>The level of a dragon in a ring that its lessons fill. The number changes when the ring is full.</summary>
public sealed class CompGUILevelUpDirector : Component
{
    public Text? levelText;
    public JRepeatButton? repeatButton;
    public CompSlideUpDirector? compSlideUpDirector;
    public JGuiCircleSlider? circleSlider;
    public Node? levelUpEffect, levelUpEffectPoint;
    public int maxStep = 3, addStep = 1;

    public readonly ConfiguredEvent onLevelUp = new();

    /// <summary>
    /// Kept from Play until the ring is full, when the number may show it.
    /// </summary>
    private int _nextLevel;

    protected override void WhenCreated()
    {
        repeatButton?.OnRepeatStarted += OnRepeatStarted;
        compSlideUpDirector?.onValueChanged.Add(OnDirectorValueChanged);
        compSlideUpDirector?.onUp.Add(OnDirectorLevelUp);
    }

    public void Set(int p_Level, int p_ExpStep)
    {
        // A rise still under way would overwrite the ring in the next frame.
        compSlideUpDirector?.Stop();
        Show_Level(p_Level);
        circleSlider?.NormalizedValue = (float)p_ExpStep / maxStep;
    }

    /// <summary>However many lessons it was, the ring fills by those of one press.</summary>
    public void Play(int p_FromLevel, int p_FromExpStep, int p_ToLevel, int p_ToExpStep)
    {
        // Set before the rise starts, because starting one can report an interrupted rise as full
        // at once, and the number then needs this level.
        _nextLevel = p_ToLevel;
        repeatButton?.StartRepeatCount = p_FromExpStep;
        // From step 2 of 3 with one step added, the ring starts at 0.67, reaches 1 and so runs
        // over.
        compSlideUpDirector?.Play((float)p_FromExpStep / maxStep, (float)addStep / maxStep);
    }

    private void OnDirectorValueChanged(float p_Value) => circleSlider?.NormalizedValue = p_Value;

    private void OnDirectorLevelUp()
    {
        levelUpEffect?.Play_ParticlesAt(levelUpEffectPoint);
        onLevelUp.Invoke();
        Show_Level(_nextLevel);
    }

    private void OnRepeatStarted() => compSlideUpDirector?.SpeedUpStartedTime = repeatButton!.RepeatStartedTime;

    private void Show_Level(int p_Level) => levelText?.text = p_Level.ToString(CultureInfo.InvariantCulture);
}
