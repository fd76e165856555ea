/*
 * Declares the text keys for artifacts, chances, searching and taming. The second word after Str
 * names the screen, and the keys are kept in alphabetical order, which keeps each screen's keys
 * together. Every value equals its constant's name, so a text lookup by one of these constants
 * uses exactly the identifier seen here.
 */
namespace ROzuredura;

// Expeditions, artifacts and chances.
public static partial class StringId
{
    public const string Str_UI_Artifact_Empty = nameof(Str_UI_Artifact_Empty);
    public const string Str_UI_Artifact_Most = nameof(Str_UI_Artifact_Most);
    public const string Str_UI_Artifact_NothingYet = nameof(Str_UI_Artifact_NothingYet);
    public const string Str_UI_Chance_Combine = nameof(Str_UI_Chance_Combine);
    public const string Str_UI_Chance_Free = nameof(Str_UI_Chance_Free);
    public const string Str_UI_Chance_Sale = nameof(Str_UI_Chance_Sale);
    public const string Str_UI_Chance_Title = nameof(Str_UI_Chance_Title);
    public const string Str_UI_Chance_Wild = nameof(Str_UI_Chance_Wild);
    public const string Str_UI_Search_CatchPlea = nameof(Str_UI_Search_CatchPlea);
    public const string Str_UI_Search_Closer = nameof(Str_UI_Search_Closer);
    public const string Str_UI_Search_OnShelf = nameof(Str_UI_Search_OnShelf);
    public const string Str_UI_Search_TakeHome = nameof(Str_UI_Search_TakeHome);
    public const string Str_UI_Taming_Cookie = nameof(Str_UI_Taming_Cookie);
    /// <summary>
    /// Farewell and NotYet each have a partner ending in Desc. Code that swaps one of the two must
    /// swap the partner as well, or a heading stands over the wrong description.
    /// </summary>
    public const string Str_UI_Taming_Farewell = nameof(Str_UI_Taming_Farewell);
    public const string Str_UI_Taming_FarewellDesc = nameof(Str_UI_Taming_FarewellDesc);
    public const string Str_UI_Taming_Hand = nameof(Str_UI_Taming_Hand);
    public const string Str_UI_Taming_LetBe = nameof(Str_UI_Taming_LetBe);
    public const string Str_UI_Taming_NotYet = nameof(Str_UI_Taming_NotYet);
    public const string Str_UI_Taming_NotYetDesc = nameof(Str_UI_Taming_NotYetDesc);
    public const string Str_UI_Taming_Song = nameof(Str_UI_Taming_Song);
}
