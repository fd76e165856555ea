/*
 * Goes through the daily boss table and plays each step of each row as a start followed at once by
 * a success.
 */
namespace ROzuredura;

/// <summary>Clears every step of every daily boss.</summary>
public sealed class CheatActionItem_DailyBoss_AllClear : CheatActionItem
{
    public static CheatActionItem_DailyBoss_AllClear Run(PlayerData p_PlayerData, DateTime p_ActionDateTime) =>
        Start(new CheatActionItem_DailyBoss_AllClear(), p_PlayerData, p_ActionDateTime);

    protected override ActionItem? Run()
    {
        if (!Init_Run()) return this;
        var dailyBoss = Get<SubPlayerData_DailyBoss>();
        foreach (SubTableItem_DailyBossAttribute row in Table.Get_SubTable<SubTable_DailyBossAttribute>().tableItem_Dic.Values)
        {
            for (int i = 0; i < row.maxStepCount; i++)
            {
                // Steps run from 0 to maxStepCount - 1. A refused start ends the run, and the
                // steps cleared before it stay cleared.
                if (!dailyBoss.Apply_Start(row.worldId, i)) return Error();
                dailyBoss.Apply_Success(1, out _, out _);
            }
        }
        return Success();
    }
}
