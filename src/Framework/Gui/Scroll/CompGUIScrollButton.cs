/*
 * Scrolls a view to one of several evenly spaced stops, one for each button. Create_Button ties
 * each button it gets to an index; a click stores the index and starts a timed move, which
 * replaces one still running.
 */
namespace ROzuredura;

/// <summary>A row of buttons, each of which leads to its part of a list.</summary>
public sealed class CompGUIScrollButton : Component
{
    private const float MoveSeconds = 0.3f;

    public required ScrollView srollRect;
    public CompElementGroup? buttonGroup;
    public int maxButtonCount, currentIndex;

    public void Create_Button()
    {
        List<Node> made = buttonGroup?.CreateIfNotEnough(maxButtonCount) ?? [];
        for (int i = 0; i < made.Count; i++)
        {
            // The handlers would all share the loop variable and see its final value, so each gets
            // its own copy.
            int index = i;
            made[i].Get<Button>()?.onClick.Add(() => OnButtonClicked(index));
        }
    }

    public void OnButtonClicked(int p_Index)
    {
        currentIndex = p_Index;
        MoveToButton(MoveSeconds);
    }

    public void MoveToButton(float p_Duration)
    {
        StopSequences();
        StartSequence(CR_Move(p_Duration));
    }

    private IEnumerator<Wait> CR_Move(float p_Duration)
    {
        // With 5 buttons, index 2 gives 2 / 4 = 0.5. Max avoids a division by zero for a single
        // button.
        float part = (float)currentIndex / Math.Max(1, maxButtonCount - 1);
        Vector2 start = srollRect.normalizedPosition, end = srollRect.horizontal ? start with { X = part } : start with { Y = 1 - part };
        for (float passed = 0; passed < p_Duration; passed += Stage.Current.Time.Delta)
        {
            srollRect.normalizedPosition = Vector2.Lerp(start, end, passed / p_Duration);
            yield return Wait.NextFrame;
        }
        // The loop stops before the full part is reached, so the exact end is set here; a duration
        // of 0 comes straight to it.
        srollRect.normalizedPosition = end;
    }
}
