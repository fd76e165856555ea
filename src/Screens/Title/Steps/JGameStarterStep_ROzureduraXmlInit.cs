/*
 * Has XmlUtil set up serializers for the tables, the player data and the requests and responses of
 * the game server. The coroutine gives back a frame before and after this work and then ends the
 * step, without waiting for any answer.
 */
namespace ROzuredura;

/// <summary>Prepares the records of the exchanges to come while there is only a title to watch.</summary>
public sealed class JGameStarterStep_ROzureduraXmlInit : JGameStarterStepBase
{
    [Template(nameof(JGameStarterStep_ROzureduraXmlInit))]
    private static Node Template() => new(nameof(JGameStarterStep_ROzureduraXmlInit)) { new JGameStarterStep_ROzureduraXmlInit() };

    protected override IEnumerator<Wait> CR_Do_Step()
    {
        // Gives the title a frame before the calls below hold up the game.
        yield return Wait.NextFrame;
        // No yield stands between these calls, so they share one frame, and each type added makes
        // it longer.
        XmlUtil.Init_XmlSerializer<Table>();
        XmlUtil.Init_XmlSerializer<SubTable_String>();
        XmlUtil.Init_XmlSerializer<PlayerData>();
        XmlUtil.Init_XmlSerializer<CommonRequest>();
        XmlUtil.Init_XmlSerializer<CommonResponse>();
        XmlUtil.Init_XmlSerializer<LogInRequest>();
        XmlUtil.Init_XmlSerializer<LogInResponse>();
        XmlUtil.Init_XmlSerializer<GetServerInfoRequest>();
        XmlUtil.Init_XmlSerializer<GetServerInfoResponse>();
        XmlUtil.Init_XmlSerializer<ChangeNicknameRequest>();
        XmlUtil.Init_XmlSerializer<ChangeNicknameResponse>();
        XmlUtil.Init_XmlSerializer<GetTableRequest>();
        XmlUtil.Init_XmlSerializer<GetTableResponse>();
        XmlUtil.Init_XmlSerializer<RefreshActionRequest>();
        XmlUtil.Init_XmlSerializer<RefreshActionResponse>();
        XmlUtil.Init_XmlSerializer<GetCampaignRankerRequest>();
        XmlUtil.Init_XmlSerializer<GetCampaignRankerResponse>();
        yield return Wait.NextFrame;
        End_Step(JGameStarter.StepStatus.Finished);
    }
}
