/*
 * Keeps the player's nickname, its history and the free changes left. Renaming, using up a free
 * change and reading the gem cost are separate calls; Apply_Nickname itself neither checks nor
 * charges anything, so the caller has to settle that.
 */
namespace ROzuredura;

public sealed partial class PlayerData
{
    private const int NicknameHistoryMax = 20;

    public event Action? OnApplied_NicknameChange;

    public int NicknameChangeCount => _nicknameChangeCount;
    public int NicknameRemainFreeChangeCount => nicknameRemainFreeChangeCount;

    public static string Make_Nickname(long p_Uid) => $"Player{p_Uid}";

    public void Apply_Nickname(string p_Nickname)
    {
        // Newest first: with 20 names stored, this makes 21 and the cut below drops the oldest, at
        // index 20.
        nicknameHistory.Insert(0, nickname);
        if (nicknameHistory.Count > NicknameHistoryMax) nicknameHistory.RemoveRange(NicknameHistoryMax, nicknameHistory.Count - NicknameHistoryMax);
        nickname = p_Nickname;
        _nicknameChangeCount++;
        OnApplied_NicknameChange?.Invoke();
    }

    public bool Apply_Consume_NicknameFreeChangeCount()
    {
        if (nicknameRemainFreeChangeCount <= 0)
        {
            RulesLog.Error("닉네임 남은 무료 변경 횟수가 부족합니다.");
            return false;
        }
        nicknameRemainFreeChangeCount--;
        return true;
    }

    public AssetMoney Get_NicknameChangeCost() =>
        AssetCountable.Create_Asset<AssetMoney>(AssetId.Asset_Gem, table.Get_ConfigInt(ConfigId.PlayerNicknameChangeCost), this)!;
}
