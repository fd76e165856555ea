namespace ROzuredura;

/// <summary>Waits until the game server that came with this program answers, and has all requests go there.</summary>
public sealed class JGameStarterStep_OwnServer : JGameStarterStepBase
{
    [Template(nameof(JGameStarterStep_OwnServer))]
    private static Node Template() => new(nameof(JGameStarterStep_OwnServer)) { new JGameStarterStep_OwnServer() };

    protected override IEnumerator<Wait> CR_Do_Step()
    {
        if (GameSurroundings.Current.OwnServer is not { } server)
        {
            End_Step(JGameStarter.StepStatus.Finished);
            yield break;
        }
        // All other steps would wait for it in vain.
        for (bool isReady = false; server.Failure == null;)
        {
            if (server.CopyTime is { } time)
            {
                yield return Wait.For(CR_Offer_Copy(server, time));
            }
            else if (!isReady && server.Address is { } address)
            {
                isReady = true;
                ROzureduraConfig.Instance.Use_Server(address);
                End_Step(JGameStarter.StepStatus.Finished);
            }
            else
            {
                yield return Wait.NextFrame;
            }
        }
        JWWW.Show_ServerLost(server);
    }

    /// <summary>The player decides: what came after the copy is lost with it.</summary>
    private static IEnumerator<Wait> CR_Offer_Copy(IOwnServer p_Server, DateTime p_Time)
    {
        bool isChosen = false;
        JPop.PopWindow(
            JTableManager.Get_String(Str_System_SaveDamaged_Title),
            JTableManager.Get_StringFormat(Str_System_SaveDamaged_Msg, $"{ClockText.Date_Of(p_Time)}, {ClockText.Of(p_Time)}", p_Server.Folder),
            JTableManager.Get_String(Str_System_SaveDamaged_UseCopy), () => isChosen = true,
            JTableManager.Get_String(Str_System_ExitGamePopupTitle), Stage.Current.App.Quit,
            p_CanNotBeClosedByOtherPopWindow: true, p_OverPopLoading: true);
        yield return Wait.Until(() => isChosen);
        // Actions that came after the copy fit no more.
        JWWW.Delete_CommonRequestXmlString_In_PersistentDataPath();
        p_Server.Use_Copy();
    }
}
