/*
 * Declares text keys for the home screens as compile-time constants. Each value is the constant's
 * own name, taken with nameof, so the key and the identifier cannot drift apart. Renaming a
 * constant therefore also changes the key, and whatever is stored under the old key must be
 * renamed with it.
 */
namespace ROzuredura;

// Night market, wardrobe, profile, growth rewards, news and help.
public static partial class StringId
{
    public const string Str_UI_GoddessCloth_Cat = nameof(Str_UI_GoddessCloth_Cat);
    public const string Str_UI_GoddessCloth_Most = nameof(Str_UI_GoddessCloth_Most);
    public const string Str_UI_GrowthProduct_TooSmall = nameof(Str_UI_GrowthProduct_TooSmall);
    public const string Str_UI_Help_Hello = nameof(Str_UI_Help_Hello);
    public const string Str_UI_PlayerInfor_NoMore = nameof(Str_UI_PlayerInfor_NoMore);
    public const string Str_UI_PlayerInfor_Rewards = nameof(Str_UI_PlayerInfor_Rewards);
    public const string Str_UI_PlayerInfor_You = nameof(Str_UI_PlayerInfor_You);
    public const string Str_UI_SecretMarket_Bargain = nameof(Str_UI_SecretMarket_Bargain);
    public const string Str_UI_Setting_WithdrawalDone = nameof(Str_UI_Setting_WithdrawalDone);
    public const string Str_UI_Setting_WithdrawalFailed = nameof(Str_UI_Setting_WithdrawalFailed);
}
