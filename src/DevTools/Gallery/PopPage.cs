/*
 * Brings up one pop-up after the kernel is ready, with nothing but a plain background behind it.
 * Pages maps a name to a factory, and each factory hands the page the call that shows its pop-up.
 * WhenCreated lays the background and creates the kernel's scene; EachFrame then waits for the
 * kernel, moves to the empty scene and makes the call once.
 */
namespace ROzuredura;

/// <summary>Shows one pop-up as the game would.</summary>
internal sealed class PopPage(Action p_Show) : Component
{
    private const string Words = "높은 섬의 수호자들이 모든 기수를 부릅니다. Bring five dragons of different nests.";

    /// <summary>
    /// The values are factories, so each opening gets a new page whose _isShown is still false.
    /// </summary>
    public static readonly IReadOnlyDictionary<string, Func<Component>> Pages = new Dictionary<string, Func<Component>>
    {
        ["window"] = static () =>
            new PopPage(static () => JPop.PopWindow("하늘 공성전 · Sky Siege", Words, "도전하기!", null, "나중에", p_ShowCloseButton: true, p_LifeTime: 60, p_SubText: "× 300", p_SubIcon: SpriteCatalog.Find("Icon_Gem"))),
        ["question"] = static () => new PopPage(static () => JKernel.GameQuitPopWindow()),
        ["messages"] = static () => new PopPage(Show_Messages),
        ["waiting"] = static () => new PopPage(static () => JPop.PopWaiting(p_BgAlpha: 0.4f)),
        ["loading"] = static () => new PopPage(static () => JPop.PopLoading(null, "Loading")),
        ["input"] = static () => new PopPage(static () => JPop.PopInput("이름", "How shall the riders call you?", "OK", "Name", null)),
        ["choices"] = static () =>
            new PopPage(static () => JPop.PopSelectionList("Server", 2, Enumerable.Range(1, 20).Select(static i => ($"Isle {i}", new Action(static () => { }))))),
        ["talk"] = static () => new PopPage(Talk),
        ["warning"] = static () => new PopPage(static () => JPop.PopWarning(Words)),
        ["saver"] = static () => new PopPage(Sleep),
        ["guide"] = static () => new PopPage(Guide),
    };

    private bool _isShown;

    protected override void WhenCreated()
    {
        // The node must survive the later change to the empty scene, or EachFrame would never
        // reach p_Show.
        Stage.Current.Keep(Node);
        Node.Add(new Node("Background", RectShape.Fill()) { new Canvas(), new Image { color = Color.Of(0x5E8C6A) } });
        // The template has to exist, as a missing one would throw here. Without the kernel's scene
        // there would be nothing for the wait on IsInitDone to end.
        Stage.Current.Templates.Find($"Scene/{JKernel.JKernelSceneName}")!.Create();
    }

    protected override void EachFrame()
    {
        if (_isShown || !JKernel.IsInitDone) return;
        // The scene change takes a frame of its own: the method returns after asking for it, and a
        // later frame that finds the empty scene goes on to the pop-up.
        if (Node.Stage.SceneName != JKernel.EmptyScene)
        {
            Node.Stage.LoadScene(JKernel.EmptyScene);
            return;
        }
        // Set before the call, so that a p_Show that throws is not tried again on the next frame.
        _isShown = true;
        p_Show();
    }

    private static void Show_Messages()
    {
        JPop.PopMessage("용 다섯 마리가 돌아왔어요", p_Title: "Home", p_LifeTime: 60, p_IconSprite: SpriteCatalog.Find("Icon_Egg"));
        JPop.PopMessageRise("Not enough coins", p_BgType: JPopMessage.BgType.Fail, p_LifeTime: 60);
    }

    private static void Talk()
    {
        // The prefabPath must equal the path in the Template attribute on Talker. Add comes first
        // to hand over the words, and Show follows to bring up the scene.
        JPop.PopTalkingSceneAdd(new()
        {
            title = "Arin", prefabPath = "Gallery/Talker", scale = new(1.3f), position = new(0, -0.75f, 0), rotation = new(0, 180, 0),
            buttonType = JPopTalkingScene.ButtonType.TwoButton, confirmButtonText = "Yes", subButtonText = "No", messageInfo_List = [new(Words)],
        });
        JPop.PopTalkingSceneShow();
    }

    [Template("Gallery/Talker")]
    private static Node Talker() => new("Talker") { new Model() };

    private static void Sleep()
    {
        JPop.PopScreenSaverText("Your dragons keep fighting.");
        JPop.PopScreenSaverShow();
    }

    private static void Guide()
    {
        // The target joins the stage before the arrow is asked for, and its label must match the
        // name given to PopGuideArrow, here "Egg".
        var canvas = new Node("Targets", RectShape.Fill()) { new Canvas { order = 1 } };
        canvas.Add(new Node("Egg", RectShape.Of(140, 140)) { new Image { spriteName = "Egg" }, new JGameObject_GuideArrowTarget { label = "Egg", showMessage = true, strId = Str_System_GoToStoreButton } });
        Stage.Current.Add(canvas);
        JPop.PopGuideArrow("Egg");
        JPop.PopGuideArrowShow(true);
    }
}
