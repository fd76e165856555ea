/*
 * Declares the text keys for league play, match results and friendly matches. The values are
 * constants, so they can be used in switch cases and attribute arguments, and an assembly that
 * refers to them must be rebuilt to see a changed value. The class is partial and its members
 * share one scope, so a name used here cannot be declared again for another screen.
 */
namespace ROzuredura;

/// <summary>Texts of the arena.</summary>
public static partial class StringId
{
    /// <summary>
    /// Has no screen in its name, unlike the keys below it, which carry UI and the screen they
    /// belong to.
    /// </summary>
    public const string Str_Word_Fight = nameof(Str_Word_Fight);
    public const string Str_UI_League_FightOn = nameof(Str_UI_League_FightOn);
    public const string Str_UI_League_Teams = nameof(Str_UI_League_Teams);
    public const string Str_UI_League_TeamsAdvice = nameof(Str_UI_League_TeamsAdvice);
    public const string Str_UI_League_HallOfFame = nameof(Str_UI_League_HallOfFame);
    public const string Str_UI_League_HallOfNewcomers = nameof(Str_UI_League_HallOfNewcomers);
    public const string Str_UI_League_NoRecords = nameof(Str_UI_League_NoRecords);
    public const string Str_UI_League_Records = nameof(Str_UI_League_Records);
    public const string Str_UI_League_Rewards = nameof(Str_UI_League_Rewards);
    public const string Str_UI_League_PaidAt = nameof(Str_UI_League_PaidAt);
    public const string Str_UI_League_LastSeason = nameof(Str_UI_League_LastSeason);
    public const string Str_UI_League_UpFromHere = nameof(Str_UI_League_UpFromHere);
    public const string Str_UI_League_DownFromHere = nameof(Str_UI_League_DownFromHere);
    public const string Str_UI_League_Welcome = nameof(Str_UI_League_Welcome);
    public const string Str_UI_League_TopTip = nameof(Str_UI_League_TopTip);
    public const string Str_UI_League_MiddleTip = nameof(Str_UI_League_MiddleTip);
    public const string Str_UI_League_BottomTip = nameof(Str_UI_League_BottomTip);
    public const string Str_UI_League_Newcomers = nameof(Str_UI_League_Newcomers);
    /// <summary>
    /// A key ending in Tip goes with the key of the same name without the ending, as here and for
    /// Auto and Limit. Rename such a pair together.
    /// </summary>
    public const string Str_UI_League_NewcomersTip = nameof(Str_UI_League_NewcomersTip);
    public const string Str_UI_League_Auto = nameof(Str_UI_League_Auto);
    public const string Str_UI_League_AutoTip = nameof(Str_UI_League_AutoTip);
    public const string Str_UI_League_Limit = nameof(Str_UI_League_Limit);
    public const string Str_UI_League_LimitTip = nameof(Str_UI_League_LimitTip);
    /// <summary>
    /// The four Result keys cover the outcomes new, stay, promotion and demotion. A further outcome
    /// needs its own key here.
    /// </summary>
    public const string Str_UI_League_ResultNew = nameof(Str_UI_League_ResultNew);
    public const string Str_UI_League_ResultStay = nameof(Str_UI_League_ResultStay);
    public const string Str_UI_League_ResultPromotion = nameof(Str_UI_League_ResultPromotion);
    public const string Str_UI_League_ResultDemotion = nameof(Str_UI_League_ResultDemotion);
    public const string Str_UI_Match_Won = nameof(Str_UI_Match_Won);
    public const string Str_UI_Match_Lost = nameof(Str_UI_Match_Lost);
    public const string Str_UI_Match_Friendly = nameof(Str_UI_Match_Friendly);
    public const string Str_UI_Match_GivenUp = nameof(Str_UI_Match_GivenUp);
    public const string Str_UI_Match_Stronger = nameof(Str_UI_Match_Stronger);
    public const string Str_UI_Match_Element = nameof(Str_UI_Match_Element);
    public const string Str_UI_Match_TimeOver = nameof(Str_UI_Match_TimeOver);
    public const string Str_UI_Match_Close = nameof(Str_UI_Match_Close);
    public const string Str_UI_Match_Formation = nameof(Str_UI_Match_Formation);
    /// <summary>
    /// Belongs to the MainMenu group, whose other keys stand with the lobby texts. Look there too
    /// before adding a menu entry, since a repeated name does not compile.
    /// </summary>
    public const string Str_UI_MainMenu_FriendlyPVP = nameof(Str_UI_MainMenu_FriendlyPVP);
    public const string Str_UI_Friendly_Welcome = nameof(Str_UI_Friendly_Welcome);
    public const string Str_UI_Friendly_NameHint = nameof(Str_UI_Friendly_NameHint);
    public const string Str_UI_Friendly_FindName = nameof(Str_UI_Friendly_FindName);
    public const string Str_UI_Friendly_FindEqual = nameof(Str_UI_Friendly_FindEqual);
}
