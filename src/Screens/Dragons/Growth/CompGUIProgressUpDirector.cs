/*
 * Counts gained experience up over a fixed duration and shows level, gain and progress bar in each
 * frame. The sequence works with one running total since level 1: GetTotalExp makes it from
 * startLevel and startExp, and Find_Level splits it into a level and a rest. Both start fields are
 * read when the sequence begins, so they must be set before Play.
 */
using System.Globalization;

namespace ROzuredura;

/// <summary>Counts experience up, level by level, against a table of what each level needs.</summary>
public sealed class CompGUIProgressUpDirector : Component
{
    public Text? levelText, expText;
    public string levelFormat = "Level{0}", expFormat = "+{0}";
    public Image? progressImage;

    /// <summary>What it takes to leave level 1, 2, 3 and so on.</summary>
    public long[] needExpArray = [100, 200, 300];
    public int startLevel = 1;
    public long startExp;
    public float duration = 1;

    public void Play(long p_AddedExp) => StartSequence(CR_Play(p_AddedExp));

    /// <summary>
    /// Level 3 with 50 experience is 100 + 200 + 50 = 350 in the default table; level 1 adds
    /// nothing.
    /// </summary>
    public long GetTotalExp(int p_Level, long p_Exp) => p_Exp + needExpArray.Take(p_Level - 1).Sum();

    /// <summary>Nobody grows beyond the last level of the table.</summary>
    public int GetLevel(long p_TotalExp) => Find_Level(p_TotalExp).Level;

    public long GetExp(long p_TotalExp) => Find_Level(p_TotalExp).Exp;

    private (int Level, long Exp) Find_Level(long p_TotalExp)
    {
        int level = 1;
        // A total of 350 loses 100, then 200, and ends as level 3 with 50. At the last level
        // nothing more is taken off, so 700 gives level 3 with 400.
        for (; level < needExpArray.Length && p_TotalExp >= needExpArray[level - 1]; level++) p_TotalExp -= needExpArray[level - 1];
        return (level, p_TotalExp);
    }

    private IEnumerator<Wait> CR_Play(long p_AddedExp)
    {
        double startedTime = Node.Stage.Time.Game;
        long start = GetTotalExp(startLevel, startExp);
        int shownLevel = startLevel;
        for (double part = 0; part < 1; part = (Node.Stage.Time.Game - startedTime) / duration)
        {
            long added = (long)(p_AddedExp * part);
            Show(start + added, added);
            // Several levels passed within one frame are logged once.
            if (GetLevel(start + added) is var level && level > shownLevel)
            {
                shownLevel = level;
                RulesLog.Info("LevelUp");
            }
            yield return Wait.NextFrame;
        }
        // The loop ends before the whole amount has been shown, so the exact end is drawn here.
        Show(start + p_AddedExp, p_AddedExp);
    }

    private void Show(long p_TotalExp, long p_AddedExp)
    {
        (int level, long exp) = Find_Level(p_TotalExp);
        levelText?.text = string.Format(CultureInfo.CurrentCulture, levelFormat, level);
        expText?.text = string.Format(CultureInfo.CurrentCulture, expFormat, p_AddedExp);
        // Level 1 has its need at index 0. At level 3, 50 of 300 fills a sixth of the bar.
        progressImage?.fillAmount = (float)exp / needExpArray[level - 1];
    }
}
