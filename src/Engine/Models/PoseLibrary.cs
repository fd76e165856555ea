/*
 * Turns the name of a state into a method that fills in a pose for a moment. Find searches the
 * table and returns a PoseMaker, which the caller can run for every frame with the time in the
 * state and the figure's running clock. A maker sets only some fields and multiplies or limits
 * others, so the pose must come in with its resting values. Many start with Breathe or Stand and
 * then overwrite or build on what it set. Movements that happen once use the seconds, repeated
 * ones the clock.
 */
namespace ROzuredura.Engine.Models;

/// <summary>What a figure does in a state. Seconds count from the state's start, `clock` runs on and differs from figure to figure.</summary>
internal delegate void PoseMaker(ref ModelPose pose, float seconds, float clock);

/// <summary>The states every figure knows. What ends by itself goes over into standing.</summary>
internal static partial class PoseLibrary
{
    /// <summary>
    /// Searched from the top, and the first row with a fitting word wins. A state with words from
    /// two rows gets the upper one, so the order is part of the behaviour.
    /// </summary>
    private static readonly (string Words, PoseMaker Make)[] Known =
    [
        ("attack skill shot", Attack),
        ("hit damage hurt", Hit),
        ("die dead death lose", Die),
        ("fly move", Fly),
        ("flock", Flock),
        ("walk run", Walk),
        ("sleep", Sleep),
        ("happy win victory joy smile", Happy),
        ("shake", Shake),
        ("hide hidden", Hide),
        ("shown", Idle),
        ("show appear", Show),
        ("open", Open),
    ];

    /// <param name="isThing">Eggs and chests have lids, which no breath should lift.</param>
    public static PoseMaker Find(string state, bool isThing = false)
    {
        // Delegates are equal when they point to the same method, so this finds Idle in the table
        // and swaps it for Stand when the figure is a thing.
        foreach ((string words, PoseMaker make) in Known)
            if (Painting.Names.HasAnyWord(state, words)) return isThing && make == Idle ? Stand : make;
        return isThing ? Stand : Idle;
    }

    /// <summary>
    /// Blinking, head pitch and wings are left as Breathe set them; the rest is overwritten.
    /// </summary>
    private static void Walk(ref ModelPose pose, float seconds, float clock)
    {
        Breathe(ref pose, clock);
        float step = MathF.Sin(clock * 9);
        pose.Step = 0.12f * step;
        // The sine without its sign lifts the body twice per stride, once for each foot, and never
        // below the ground.
        pose.Lift = 0.07f * MathF.Abs(step);
        pose.Stretch = 0.97f + 0.06f * MathF.Abs(step);
        pose.Roll = 0.08f * step;
        pose.HeadRoll = -0.09f * step;
        pose.Lean = 0.08f;
        (pose.TailSway, pose.TailRate) = (0.6f, 9);
    }

    /// <summary>Every beat of the wings lifts the body, and the head stays where it looks.</summary>
    private static void Fly(ref ModelPose pose, float seconds, float clock)
    {
        Breathe(ref pose, clock);
        float beat = MathF.Sin(clock * 9);
        pose.Lean = 0.34f;
        // Tips the head back against most of the body's lean.
        pose.HeadPitch = -0.26f - 0.04f * beat;
        pose.Lift = 0.30f + 0.08f * beat;
        pose.Stretch = 1 + 0.035f * beat;
        (pose.WingBeat, pose.WingRate, pose.WingLift) = (0.85f, 9, 0.12f);
        (pose.TailSway, pose.TailRate) = (0.5f, 4.5f);
        pose.Step = 0.02f;
    }

    /// <summary>Among many others: with half-folded wings that hide nobody's face.</summary>
    private static void Flock(ref ModelPose pose, float seconds, float clock)
    {
        // Must come first, because Fly sets both wing values itself.
        Fly(ref pose, seconds, clock);
        (pose.WingBeat, pose.WingLift) = (0.22f, -0.42f);
    }

    /// <summary>Draws back, throws itself forward with an open mouth, and swings out.</summary>
    private static void Attack(ref ModelPose pose, float seconds, float clock)
    {
        Breathe(ref pose, clock);
        // Drawing back peaks at 0.10 seconds with a lean of -0.28, the strike at 0.30 with 0.44.
        // Both are 0 once their time is over, and only the breathing remains.
        float back = Bump(seconds, 0, 0.20f), strike = Bump(seconds, 0.10f, 0.50f);
        pose.Lean = strike * 0.44f - back * 0.28f;
        pose.Advance = strike * 0.28f - back * 0.12f;
        pose.HeadPitch = back * -0.38f + strike * 0.06f;
        // Multiplied, so the breath goes on beneath the blow.
        pose.Stretch *= 1 - back * 0.14f + strike * 0.10f;
        pose.WingLift += strike * 0.7f - back * 0.2f;
        pose.EyeSlant = 0.42f * Math.Max(back, strike);
        pose.Mouth = 0.12f * back + 0.62f * Bump(seconds, 0.12f, 0.56f);
    }

    private static void Hit(ref ModelPose pose, float seconds, float clock)
    {
        Breathe(ref pose, clock);
        // Strongest at 0.19 seconds and gone after 0.38.
        float blow = Bump(seconds, 0, 0.38f);
        pose.Lean = blow * -0.32f;
        pose.Advance = blow * -0.14f;
        pose.Stretch *= 1 - blow * 0.16f;
        pose.HeadPitch -= blow * 0.25f;
        pose.EyesOpen = Math.Min(pose.EyesOpen, 1 - blow * 0.74f);
        (pose.EyeSlant, pose.EyeArch, pose.Mouth) = (blow * 0.30f, blow * 0.3f, blow * 0.42f);
        pose.WingLift -= blow * 0.4f;
    }

    /// <summary>
    /// Without Breathe, since the dead neither breathe nor blink. Ease stays at 1 after 0.55
    /// seconds, so the figure remains lying.
    /// </summary>
    private static void Die(ref ModelPose pose, float seconds, float clock)
    {
        float fall = Ease(seconds / 0.55f);
        pose.Roll = fall * 1.45f;
        // The hop of the fall ends with it, while the 0.30 stays.
        pose.Lift = Bump(seconds, 0, 0.55f) * 0.22f + fall * 0.30f;
        // Falls three times as fast as the body, and stops at a narrow slit.
        pose.EyesOpen = Math.Max(0.12f, 1 - fall * 3);
        pose.EyeArch = fall * -0.2f;
        pose.Mouth = fall * 0.2f;
        pose.WingLift = 0.12f - fall * 0.5f;
        pose.WingBeat *= 1 - fall;
        pose.TailSway *= 1 - fall;
    }

    /// <summary>Wings are folded like a blanket, and the mouth hangs open a little with each breath out.</summary>
    private static void Sleep(ref ModelPose pose, float seconds, float clock)
    {
        // A breath takes about 4.2 seconds here, against 2.4 when awake.
        float breath = MathF.Sin(clock * 1.5f);
        pose.Stretch = 0.90f + 0.035f * breath;
        pose.HeadPitch = 0.12f + 0.04f * MathF.Sin(clock * 1.5f + 0.8f);
        pose.HeadRoll = 0.09f;
        (pose.EyesOpen, pose.EyeArch) = (0.10f, -0.55f);
        // Opens only in the half of the wave where the breath is negative.
        pose.Mouth = 0.08f * Math.Max(0, -breath);
        (pose.WingLift, pose.WingBeat, pose.WingRate) = (-0.80f, 0.04f, 1.5f);
        (pose.TailSway, pose.TailRate) = (0.15f, 0.9f);
    }

    /// <summary>Crouches, hops, and lands with its whole weight.</summary>
    private static void Happy(ref ModelPose pose, float seconds, float clock)
    {
        Breathe(ref pose, clock);
        // Without its sign the sine makes a hop about every half second. Roll keeps the sign, so
        // the figure tips to the other side with each hop.
        float beat = clock * 6, hop = MathF.Abs(MathF.Sin(beat));
        pose.Lift = hop * 0.32f;
        // From 0.86 on the ground to 1.08 at the top.
        pose.Stretch = 0.86f + hop * 0.22f;
        pose.Roll = 0.12f * MathF.Sin(beat);
        pose.HeadRoll = -0.18f * MathF.Sin(beat - 0.4f);
        pose.HeadPitch = -0.14f;
        (pose.WingBeat, pose.WingRate, pose.WingLift, pose.TailSway, pose.TailRate) = (0.7f, 12, 0.15f, 0.9f, 9);
        (pose.EyesOpen, pose.EyeArch, pose.Mouth) = (0.22f, 0.55f, 0.40f);
    }

    private static void Show(ref ModelPose pose, float seconds, float clock)
    {
        Stand(ref pose, seconds, clock);
        // Runs from -1 to 0 and then stays there.
        float t = Math.Clamp(seconds / 0.42f, 0, 1) - 1;
        // The scale starts at 0, overshoots to about 1.10 after a quarter of a second and settles
        // at 1.
        pose.Scale = 1 + 2.7f * t * t * t + 1.7f * t * t;
    }

    private static void Hide(ref ModelPose pose, float seconds, float clock)
    {
        Stand(ref pose, seconds, clock);
        // Gone after 0.2 seconds, but the scale never reaches zero.
        pose.Scale = Math.Max(0.001f, 1 - Ease(seconds / 0.2f));
    }

    /// <summary>
    /// Only a faint swelling of the whole, at the pace of Breathe, with no part moving by itself.
    /// </summary>
    private static void Stand(ref ModelPose pose, float seconds, float clock) => pose.Stretch = 1 + 0.02f * MathF.Sin(clock * 2.6f);

    private static void Shake(ref ModelPose pose, float seconds, float clock)
    {
        // Held at 0 after 0.8 seconds; a negative force would make the shaking grow again.
        float force = Math.Max(0, 1 - seconds / 0.8f);
        pose.Roll = force * 0.20f * MathF.Sin(seconds * 34);
        pose.Stretch = 1 + force * 0.05f * MathF.Sin(seconds * 46);
    }

    /// <summary>Lids and shells hang on the neck.</summary>
    private static void Open(ref ModelPose pose, float seconds, float clock)
    {
        float t = Math.Clamp(seconds / 0.35f, 0, 1) - 1;
        // The curve of Show, here for an angle: from 0 past the end to about -2.09 radians, and
        // back to -1.9.
        pose.HeadPitch = -1.9f * (1 + 2.7f * t * t * t + 1.7f * t * t);
        pose.Stretch = 1 + 0.12f * Bump(seconds, 0, 0.3f);
    }

    /// <summary>Up and down again between two moments.</summary>
    private static float Bump(float seconds, float from, float to) =>
        seconds <= from || seconds >= to ? 0 : MathF.Sin((seconds - from) / (to - from) * MathF.PI);

    /// <summary>
    /// Starts and ends gently: 0.25 gives about 0.16, and 0.5 gives 0.5. Times before the start
    /// count as 0 and those after the end as 1, which callers such as Hold and Die rely on.
    /// </summary>
    private static float Ease(float t)
    {
        t = Math.Clamp(t, 0, 1);
        return t * t * (3 - 2 * t);
    }
}
