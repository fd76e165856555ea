/*
 * Declares the text keys of the shop in two groups. Keys that start with Str_Shop and end in Desc
 * describe one shop section each, and keys that start with Str_UI_Shop label the shop's screen.
 * The prefix is part of the key, so moving a constant from one group to the other changes its
 * value.
 */
namespace ROzuredura;

// The shop.
public static partial class StringId
{
    public const string Str_Shop_Gem_Desc = nameof(Str_Shop_Gem_Desc);
    public const string Str_Shop_Gold_Desc = nameof(Str_Shop_Gold_Desc);
    public const string Str_Shop_Guild_Desc = nameof(Str_Shop_Guild_Desc);
    public const string Str_Shop_Honor_Desc = nameof(Str_Shop_Honor_Desc);
    public const string Str_Shop_Supply_Desc = nameof(Str_Shop_Supply_Desc);
    public const string Str_UI_Shop_DaysLeft = nameof(Str_UI_Shop_DaysLeft);
    public const string Str_UI_Shop_Empty = nameof(Str_UI_Shop_Empty);
    public const string Str_UI_Shop_Fetch = nameof(Str_UI_Shop_Fetch);
    public const string Str_UI_Shop_LeftOf = nameof(Str_UI_Shop_LeftOf);
    public const string Str_UI_Shop_Monthly = nameof(Str_UI_Shop_Monthly);
    public const string Str_UI_Shop_NoGems = nameof(Str_UI_Shop_NoGems);
    public const string Str_UI_Shop_Once = nameof(Str_UI_Shop_Once);
    public const string Str_UI_Shop_Sold = nameof(Str_UI_Shop_Sold);
    public const string Str_UI_Shop_Weekly = nameof(Str_UI_Shop_Weekly);
}
