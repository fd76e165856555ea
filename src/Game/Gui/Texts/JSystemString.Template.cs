/*
 * Supplies the system messages that are built into the client: loading lines, server errors, and
 * notices about maintenance, versions and the account. The template makes a node with one
 * JSystemString, whose list holds a key and two texts, English and Korean, for each message. Since
 * the texts are written in code, they do not depend on the game's tables. That matters for
 * messages about signing in, reading the tables or a lost connection, which can be needed while no
 * table is loaded.
 */
namespace ROzuredura;

public sealed partial class JSystemString
{
    /// <summary>
    /// The template and its node both take their name from the class through nameof. Renaming the
    /// class therefore renames the template too, and a lookup that spells the name out as a string
    /// would have to change with it.
    /// </summary>
    [Template(nameof(JSystemString))]
    private static Node Template() => new(nameof(JSystemString))
    {
        new JSystemString
        {
            // Keys must stay letter for letter as they are, Str_System_PopupTitleWarring included,
            // because a text is found by its key. Placeholders have to agree between the two
            // languages and with the values a caller passes: Str_System_NewVersionMsg takes the
            // present version as {0} and the new one as {1}, so 1.0.0 and 1.1.0 give "You have
            // version 1.0.0. Version 1.1.0 is out." Two keys may carry the same texts, as the
            // titles for Notice and Confirm do, and each can then be reworded without touching the
            // other.
            systemStringInfo_List =
            [
                new("Str_System_Confirm", "OK", "확인"),
                new("Str_System_Cancel", "Cancel", "취소"),
                new("Str_System_PopupTitleNotice", "Notice", "알림"),
                new("Str_System_PopupTitleConfirm", "Notice", "알림"),
                new("Str_System_PopupTitleWarring", "Careful", "주의"),
                new("Str_System_ExitGamePopupTitle", "Leaving already?", "게임 종료"),
                new("Str_System_ExitGamePopupMsg", "Your dragons will keep watch until you are back.", "용들이 돌아오실 때까지 자리를 지킬게요. 게임을 종료할까요?"),
                new("Str_System_Loading0", "Loading", "불러오는 중"),
                new("Str_System_Title_SignIn", "Looking for your nest", "둥지를 찾고 있어요"),
                new("Str_System_Title_Server", "Flying to your island", "섬으로 날아가고 있어요"),
                new("Str_System_Title_Table", "Reading the old dragon books", "오래된 용의 책을 읽고 있어요"),
                new("Str_System_Title_LogIn", "Calling your dragons together", "용들을 불러 모으고 있어요"),
                new("Str_System_Title_Tap", "Tap to begin", "눌러서 시작하기"),
                new("Str_System_NeedRestartGame", "Please start the game again.", "게임을 다시 시작해 주세요."),
                new("Str_System_NeedDataInit", "Data missing", "데이터가 준비되지 않았어요"),
                new("Str_System_Server_Delay_Title", "The server takes its time", "응답이 늦어지고 있어요"),
                new("Str_System_Server_Delay_Content", "No answer yet. We keep trying.", "아직 응답이 없어요. 계속 연결을 시도하고 있어요."),
                new("Str_System_Server_Error_Title", "Connection lost", "연결이 끊어졌어요"),
                new("Str_System_Server_Error_Content", "The game server does not answer.", "게임 서버가 응답하지 않아요."),
                new("Str_System_Server_Error_Data", "The server could not make sense of the last step.", "서버가 마지막 요청을 처리하지 못했어요."),
                new("Str_System_Server_Error_Concurrent", "This account is playing somewhere else.", "다른 곳에서 같은 계정으로 접속했어요."),
                new("Str_System_Server_Error_RestartGame", "Something went wrong. The game will start again.", "문제가 생겼어요. 게임을 다시 시작할게요."),
                new(
                    "Str_System_TimeGapPleaseCheckTime",
                    "Your clock and the server's have drifted apart. Please check the time of your device.",
                    "기기와 서버의 시간이 서로 달라요. 기기의 시간을 확인해 주세요."),
                new(
                    "Str_System_Time3minOverGapPleaseCheckTime",
                    "The clock of your device is more than three minutes off. Please check it.",
                    "기기의 시간이 3분 이상 어긋나 있어요. 시간 설정을 확인해 주세요."),
                new("Str_System_SeverCheckMsgTitle", "Maintenance", "서버 점검"),
                new("Str_System_SeverCheckMsg", "The server rests until {0}.", "{0}까지 서버를 점검하고 있어요."),
                new("Str_System_SeverCheckMsg_0_Rich", "The server is being looked after.", "서버를 점검하고 있어요."),
                new("Str_System_ServerCloseForCheckMsg", "The server closes soon for maintenance.", "곧 점검을 위해 서버를 닫습니다."),
                new("Str_System_NewDataMsgTitle", "News from the nests", "새로운 소식"),
                new("Str_System_NewDataMsg", "There is new game data. The game will start again.", "새로운 데이터가 있어요. 게임을 다시 시작할게요."),
                new("Str_System_NewVersionMsgTitle", "New version", "새 버전"),
                new("Str_System_NewVersionMsg", "You have version {0}. Version {1} is out.", "지금 버전은 {0}, 새 버전은 {1}이에요."),
                new("Str_System_GoToStoreButton", "Get it", "받으러 가기"),
                new("Str_System_AbnormalPlayTitle", "Account closed", "이용이 제한된 계정"),
                new("Str_System_AbnormalPlayMsg", "This account can no longer play.", "이 계정은 게임을 이용할 수 없어요."),
                new("Str_System_FailGeneralConditionsNotAgree", "The game needs your consent to its terms.", "약관에 동의해야 게임을 시작할 수 있어요."),
                new("Str_System_ErrorPaymentInitTitle", "Shop closed", "상점을 열지 못했어요"),
                new("Str_System_ErrorPaymentInitMsg", "The store does not answer. The game will start again.", "스토어가 응답하지 않아요. 게임을 다시 시작할게요."),
                new("Str_System_ErrorNetworkShopInit", "The store does not answer.", "스토어가 응답하지 않아요."),
                new("Str_System_ErrorMigrationTitle", "Account not moved", "계정을 옮기지 못했어요"),
                new(
                    "Str_System_ErrorMigrationMsg",
                    "Your account could not be moved. Please write to us with this number.",
                    "계정을 옮기지 못했어요. 아래 번호와 함께 문의해 주세요."),
            ],
        },
    };
}
