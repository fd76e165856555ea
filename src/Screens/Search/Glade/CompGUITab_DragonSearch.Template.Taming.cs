/*
 * Builds the taming popup with its three stages, of which one is visible at a time. Try plays a
 * fixed animation that knows nothing of the outcome, Success shows a happy dragon, and Fail offers
 * another try or a farewell. Taming assigns the popup's fields, so it has to run before the
 * handlers use them. The deliver on the popup carries the dragon's index from CR_Taming to the
 * button in Fail.
 */
namespace ROzuredura;

/// <summary>Face to face with a wild dragon: a heart fills up, and nobody knows how far.</summary>
public sealed partial class CompGUITab_DragonSearch
{
    /// <summary>
    /// Suspense is the length of the animations and also the shortest wait before the outcome, so
    /// changing it here keeps the two in step.
    /// </summary>
    private const float Suspense = 3, FaceSize = 640;

    private Node Taming()
    {
        popTamingResultDelay = Suspense;
        // Try gets this view because its animation turns the dragon; Success and Fail make models
        // of their own, each with its own pose.
        var (deliver, model) = (new CompGUIDeliver(), new CompGUIViewCharModel { model = new ModelView { fill = 0.7f } });
        (popTamingTry, popTamingSuccess, popTamingFail) = (Try(model.model), Success(), Fail(deliver));
        return popTaming = new("Taming", RectShape.Fill(), active: false)
        {
            new CompGUIPop(), new CompTamingCurtain(), deliver, model,
            Kit.Room("Room_Glade", 0x0E2A34), new Node("Dusk", RectShape.Fill()) { new Image { color = Color.Of(0x0C1238, 0.5f), fillsWindow = true } },
            new Node("Column", Kit.Column()) { new CompGUIFitHeight(), popTamingTry, popTamingSuccess, popTamingFail },
        };
    }

    private Node Try(ModelView p_Model)
    {
        Image light = new() { spriteName = "Glow", glows = true, catchesTouches = false };
        Image trust = new() { spriteName = "icon/hearts/Rose", keepsShape = true, fillKind = FillKind.Vertical, catchesTouches = false };
        Node face = new("Face", RectShape.Of(FaceSize, FaceSize)) { p_Model };
        Node heart = new("Trust", RectShape.At(0.5f, 0.5f, 0, 430, 170, 160))
        {
            new Node("Doubt", RectShape.Fill())
            {
                new Image { spriteName = "icon/hearts/Rose", keepsShape = true, color = Color.Of(0x2A2048, 0.75f), catchesTouches = false },
            },
            new Node("Fill", RectShape.Fill()) { trust },
        };
        // The order is the meaning of effectIndex: 0 shows the hand, 1 the cookie, 2 the song.
        popTamingEffectArray =
        [
            Offer("Hand", "icon/hand/Amber", Str_UI_Taming_Hand, Kit.Motes(RectShape.Of(10, 10), new(260, 160), 0xF4FFA0)),
            Offer("Cookie", "icon/cookie/Amber", Str_UI_Taming_Cookie, Kit.Embers("Crumbs", RectShape.Of(10, 10), 9, 60, 90, 0xE0A060, 0xFFE0A0)),
            Offer("Song", "icon/musical-notes/Gold", Str_UI_Taming_Song, Notes()),
        ];
        return new Node("Try", RectShape.Fill())
        {
            Beat(Suspense, part =>
            {
                // calm rises fast and then levels off: 0.75 at half time, 1 at the end. The beat
                // has gone through 1.75 turns at half time and 5 at the end, so the heart beats
                // faster and faster; the negative half of the wave is cut off, and the fourth
                // power makes each beat short.
                float calm = 1 - (1 - part) * (1 - part), beat = MathF.Pow(Math.Max(0, MathF.Sin(MathF.Tau * part * (2 + 3 * part))), 4);
                // The dragon swings with a shrinking reach: 80 at the start, about -19 at half
                // time, 0 at the end.
                p_Model.turn = 80 * (1 - calm) * MathF.Cos(part * 7);
                face.LocalScale = new(0.86f + 0.2f * calm);
                heart.LocalScale = new(1 + 0.16f * beat);
                // The heart sways on its way up, from 0.04 to about 0.9 at the end, and the limit
                // of 0.92 keeps it from filling up, so it gives nothing away.
                trust.fillAmount = Math.Clamp(0.86f * part + 0.1f * MathF.Sin(part * 13), 0.04f, 0.92f);
                light.color = Color.Of(0xFFB0C8, 0.25f + 0.35f * part + 0.2f * beat);
            }),
            Kit.Jingle("Chirp"),
            new Node("Light", RectShape.Of(960, 960)) { light }, face, heart,
        }.With(popTamingEffectArray);
    }

    /// <summary>What is held out to the dragon comes nearer, slowly.</summary>
    private static Node Offer(string p_Name, string p_Icon, string p_StrId, Node p_Air)
    {
        Node gift = Kit.Icon("Gift", RectShape.At(0.5f, 0.5f, 0, -330, 190, 190), p_Icon).With(p_Air);
        // The gift starts at a height of -386, is at about -307 at half time and ends at -296, so
        // most of the way is done early; the sine shakes it by up to 5 to either side.
        return new(p_Name, RectShape.Fill())
        {
            Beat(Suspense, part => gift.Rect!.Position = new(5 * MathF.Sin(part * 40), -296 - 90 * MathF.Pow(1 - part, 3))),
            gift, Words(p_StrId, -520),
        };
    }

    private Node Success()
    {
        var model = new CompGUIViewCharModel { model = new ModelView { fill = 0.7f, turn = 0 }, state = "happy" };
        return new("Success", RectShape.Fill(), active: false)
        {
            model, Kit.Jingle("Heart"), Kit.Rays(RectShape.Of(1300, 1300)), new Node("Face", RectShape.Of(FaceSize, FaceSize)) { model.model },
            SearchLook.Love(RectShape.Of(10, 10), 260), Kit.Confetti(RectShape.At(0.5f, 0.5f, 0, -260, 10, 10)),
            Title(Str_UI_Search_Tamed),
            Kit.WordButton("Close", RectShape.At(0.5f, 0.5f, 0, -500, 330, 96), Str_Word_Confirm, OnPopTamingCloseButtonClicked, size: 30),
        };
    }

    /// <summary>It has turned away, but not far. Whoever has tries left may go on at once.</summary>
    private Node Fail(CompGUIDeliver p_Deliver)
    {
        var model = new CompGUIViewCharModel { model = new ModelView { fill = 0.7f, turn = 140 } };
        var (tries, count) = (new CompGUIViewCharRemainTamingCount(), new CompGUIViewCharRemainTamingCountState());
        var hearts = new CompGUIViewCharTamingHearts { heartGroup = new CompElementGroup { template = SearchLook.Heart } };
        Node again = Kit.Button("Again", RectShape.Of(330, 96), out Button button, out tries.CountInfoText);
        // The deliver still holds the index set by CR_Taming, so another try goes to the same
        // dragon and plays in the open popup.
        button.onClick.Add(() => OnTamingButtonClicked(p_Deliver));
        // The again button has to stay first in hope: it is placed in the row of buttons, and
        // hope[1..] adds the rest to the stage.
        Node[] hope = [again, Title(Str_UI_Taming_NotYet), Words(Str_UI_Taming_NotYetDesc, -290)],
            farewell = [Title(Str_UI_Taming_Farewell), Words(Str_UI_Taming_FarewellDesc, -290)];
        // One state serves the full and the normal count, so hope shows as long as a try is left;
        // at zero the farewell takes its place and the button goes.
        count.countMaxState = count.countNormalState = Kit.Only([.. hope, .. farewell], hope);
        count.countZeroState = Kit.Only([.. hope, .. farewell], farewell);
        return new Node("Fail", RectShape.Fill(), active: false)
        {
            model, tries, count, hearts, Kit.Jingle("Drop"),
            new Node("Face", RectShape.At(0.5f, 0.5f, 0, 30, 520, 520)) { model.model },
            new Node("Hearts", RectShape.At(0.5f, 0.5f, 0, -380, 200, 42)) { new HorizontalList { spacing = 4, align = Align.Center }, hearts.heartGroup },
            new Node("Buttons", RectShape.At(0.5f, 0.5f, 0, -500, 700, 96))
            {
                new HorizontalList { spacing = 20, align = Align.Center },
                Kit.WordButton("Close", RectShape.Of(270, 96), Str_UI_Taming_LetBe, OnPopTamingCloseButtonClicked, ButtonLook.Blue, 30), again,
            },
        }.With([.. hope[1..], .. farewell]);
    }

    private static Node Notes() => new("Notes", RectShape.Of(10, 10))
    {
        new ParticleSystem
        {
            // Runs in real time like the animations around it; the alpha of 0 at both ends of
            // Colors lets the notes fade in and out.
            UsesRealTime = true,
            Look = new()
            {
                Sprite = "icon/musical-notes/Gold", Rate = 5, Life = (1.2f, 2), Speed = (120, 220), Direction = Vector3.UnitY, Spread = 50,
                Size = (26, 54), EndSize = 1.2f, Glows = false, Colors = [Color.White.WithAlpha(0), Color.White, Color.White.WithAlpha(0)],
            },
        },
        Kit.Twinkles(RectShape.Of(10, 10), new(560, 420), 16),
    };

    private static Node Title(string p_StrId) =>
        Kit.Localized("Title", RectShape.At(0.5f, 0.5f, 0, 440, 690, 110), p_StrId, Kit.GloryStyle);

    private static Node Words(string p_StrId, float p_Y) =>
        Kit.Localized("Words", RectShape.At(0.5f, 0.5f, 0, p_Y, 660, 70), p_StrId, Kit.WhisperStyle with { Size = 30 });

    /// <summary>Begins anew whenever its object appears.</summary>
    private static Animator Beat(float p_Seconds, Action<float> p_Pose) =>
        new Animator { UsesRealTime = true, StateOnEnable = "Show" }.AddState("Show", p_Seconds, p_Pose);
}
