/*
 * Shares one level gauge between a view of a dragon and a view of a line. When an experience step
 * is reported, the subclass calls Play, the slide director moves the ring, and its up event
 * reaches OnDirectorLevelUp, which renews the number. Show draws the same state without any
 * movement.
 */
using System.Globalization;

namespace ROzuredura;

/// <summary>A dragon's level in a ring that its lessons fill. The number changes when the ring is full.</summary>
public abstract class CompGUIViewLevelGauge<T> : CompGUIView<T>
    where T : class
{
    public Text? levelText;
    public JRepeatButton? repeatButton;
    public CompSlideUpDirector? compSlideUpDirector;
    public JGuiCircleSlider? circleSlider;
    public Node? levelUpEffect, levelUpEffectPoint;

    public readonly ConfiguredEvent onLevelUp = new();

    protected override void WhenCreated()
    {
        repeatButton?.OnRepeatStarted += OnRepeatStarted;
        compSlideUpDirector?.onValueChanged.Add(value => circleSlider?.NormalizedValue = value);
        // The data is read when the ring runs over, not when the handler is added, so the gauge
        // follows whatever was last set.
        compSlideUpDirector?.onUp.Add(() => OnDirectorLevelUp(Get_Line(Data!)));
    }

    public override void Set(T p_T)
    {
        // Stops first, or the rise of the former dragon would go on moving the ring of the new
        // one.
        compSlideUpDirector?.Stop();
        base.Set(p_T);
    }

    protected abstract DataEvolutionSet Get_Line(T p_Data);

    protected override void Show(T p_Data)
    {
        DataEvolutionSet line = Get_Line(p_Data);
        repeatButton?.StartRepeatCount = line.expStep;
        // The cast keeps the fraction: 1 step of 3 gives 0.33, where whole numbers would give 0.
        circleSlider?.NormalizedValue = (float)line.expStep / line.MaxExpStep;
        Show_Level(line);
    }

    protected void Play(DataEvolutionSet p_Line)
    {
        repeatButton?.StartRepeatCount = p_Line.expStep;
        // Expects the line to have taken its step already, as it starts from prevExpStep. From
        // step 2 with 1 added, out of 3, the ring goes from 0.67 to full. Without a director there
        // is nothing to move, and the view is simply refreshed.
        if (compSlideUpDirector == null) Refresh();
        else compSlideUpDirector.Play((float)p_Line.prevExpStep / p_Line.MaxExpStep, (float)p_Line.addedExpStep / p_Line.MaxExpStep);
    }

    /// <summary>
    /// An implementation has to call Show_Level, because with a director Play leaves the old number
    /// standing.
    /// </summary>
    protected abstract void OnDirectorLevelUp(DataEvolutionSet p_Line);

    protected void Show_Level(DataEvolutionSet p_Line) => levelText?.text = p_Line.level.ToString(CultureInfo.InvariantCulture);

    private void OnRepeatStarted() => compSlideUpDirector?.SpeedUpStartedTime = repeatButton!.RepeatStartedTime;
}

/// <summary>
/// Level and steps belong to the dragon's line, so this view passes that on and keeps no level
/// itself.
/// </summary>
public sealed class CompGUIViewCharLevel : CompGUIViewLevelGauge<DataCharacter>, IDataEventCharacter_ExpStepUp
{
    public void OnCharacterExpStepUp(DataCharacter p_DataCharacter) => Play(p_DataCharacter.DataEvolSet);

    protected override DataEvolutionSet Get_Line(DataCharacter p_Data) => p_Data.DataEvolSet;

    protected override void OnDirectorLevelUp(DataEvolutionSet p_Line)
    {
        levelUpEffect?.Play_ParticlesAt(levelUpEffectPoint);
        onLevelUp.Invoke();
        Show_Level(p_Line);
    }
}

public sealed class CompGUIViewEvolSetLevel : CompGUIViewLevelGauge<DataEvolutionSet>, IDataEventEvolutionSet_ExpStepUp
{
    public void OnEvolustionSetExpStepUp(DataEvolutionSet p_DataEvolutionSet) => Play(p_DataEvolutionSet);

    protected override DataEvolutionSet Get_Line(DataEvolutionSet p_Data) => p_Data;

    protected override void OnDirectorLevelUp(DataEvolutionSet p_Line)
    {
        // Listeners are told before the number changes, as in the dragon's view, but here the
        // particles come last.
        onLevelUp.Invoke();
        Show_Level(p_Line);
        levelUpEffect?.Play_ParticlesAt(levelUpEffectPoint);
    }
}
