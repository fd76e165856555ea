/*
 * Counts in total points: GetTotalExp turns the starting level and its points into one sum,
 * CR_Play adds a growing share of the gain, and GetLevel and GetExp split the sum again for the
 * text and the bar. Set needExpArray, with at least one entry, and the start values before Play.
 */
namespace ROzuredura;

/// <summary>Fills the bar of the player's contribution to the guild by what was just earned, through as many levels as that takes.</summary>
public sealed partial class CompGUIGuildContributionReward : Component
{
    public required Text levelText, expText;
    public required Image progressImage;
    public required Node levelUpEffect;
    public required CompGUIAssetGroup assetGroup;
    public required CompGUIStateGroup coinEventStateGroup;
    public LocalizedFormatter levelFormat = new("Level{0}") { strFormatId = Str_UI_Guild_ContributionLevel }, expFormat = new("+{0}");

    /// <summary>What each level takes; the first is level 1.</summary>
    public long[] needExpArray = [];
    public int startLevel = 1;
    public long startExp;
    public float duration = 1;

    private CompGainNote _note = null!;

    public void Play(long p_AddedExp) => StartSequence(CR_Play(p_AddedExp));

    public IEnumerator<Wait> CR_Play(long p_AddedExp)
    {
        long first = GetTotalExp(startLevel, startExp);
        Show(first, 0);
        yield return Wait.Until(() => _note.IsSeen);
        double startTime = Stage.Current.Time.Game;
        int level = startLevel;
        for (float part = 0; part < 1;)
        {
            part = (float)(Stage.Current.Time.Game - startTime) / duration;
            // A late frame can push the part past 1; the limit keeps the gain from exceeding what
            // was earned.
            long gained = (long)(p_AddedExp * (double)Math.Min(part, 1));
            if (GetLevel(first + gained) > level)
            {
                level = GetLevel(first + gained);
                // Off and on again, so that an effect still active from the previous level starts
                // anew.
                levelUpEffect.SetActive(false);
                levelUpEffect.SetActive(true);
                RulesLog.Info("LevelUp");
            }
            Show(first, gained);
            yield return Wait.NextFrame;
        }
        Show(first, p_AddedExp);
    }

    /// <summary>
    /// With needs of 100, 200 and 300, level 3 and 50 points make 100 + 200 + 50 = 350.
    /// </summary>
    public long GetTotalExp(int p_Level, long p_Exp) => p_Exp + needExpArray.Take(p_Level - 1).Sum();

    /// <summary>The last level has no end.</summary>
    public int GetLevel(long p_TotalExp)
    {
        int level = 1;
        // The sum is where the current level ends. For 350 with the same needs, it passes 100 and
        // 300 and stops at level 3, the last.
        for (long sum = needExpArray[0]; level < needExpArray.Length && p_TotalExp >= sum; sum += needExpArray[level - 1]) level++;
        return level;
    }

    public long GetExp(long p_TotalExp) => p_TotalExp - GetTotalExp(GetLevel(p_TotalExp), 0);

    private void Show(long p_First, long p_Gained)
    {
        int level = GetLevel(p_First + p_Gained);
        levelText.text = levelFormat.LocalizedFormat(level);
        expText.text = expFormat.LocalizedFormat(p_Gained);
        progressImage.fillAmount = (float)GetExp(p_First + p_Gained) / needExpArray[level - 1];
    }
}
