namespace ROzuredura.Engine.Models;

/// <summary>What a figure does in a state. Seconds count from the state's start, `clock` runs on and differs from figure to figure.</summary>
internal delegate void PoseMaker(ref ModelPose pose, float seconds, float clock);

/// <summary>The states every figure knows. What ends by itself goes over into standing.</summary>
internal static class PoseLibrary
{
    private static readonly (string Words, PoseMaker Make)[] Known =
    [
        ("attack skill shot", Attack),
        ("hit damage hurt", Hit),
        ("die dead death lose", Die),
        ("fly move", Fly),
        ("walk run", Walk),
        ("sleep", Sleep),
        ("happy win victory joy smile", Happy),
        ("shake", Shake),
        ("hide hidden", Hide),
        ("shown", Idle),
        ("show appear", Show),
        ("open", Open),
    ];

    public static PoseMaker Find(string state)
    {
        foreach ((string words, PoseMaker make) in Known)
            if (Painting.Names.HasAnyWord(state, words)) return make;
        return Idle;
    }

    private static void Idle(ref ModelPose pose, float seconds, float clock)
    {
        pose.Stretch = 1 + 0.035f * MathF.Sin(clock * 5.5f);
        pose.Lift = 0.05f * Math.Max(0, MathF.Sin(clock * 2.75f));
        pose.HeadPitch = 0.06f * MathF.Sin(clock * 2.8f + 0.6f);
        pose.HeadRoll = 0.07f * MathF.Sin(clock * 1.3f);
        float sinceBlink = clock % 3.1f;
        if (sinceBlink < 0.14f) pose.EyesOpen = 0.1f + 0.9f * MathF.Abs(sinceBlink / 0.07f - 1);
        if (clock % 9.7f > 8.2f) pose.EyeLook = 0.012f * MathF.Sign(MathF.Sin(clock));
    }

    private static void Walk(ref ModelPose pose, float seconds, float clock)
    {
        Idle(ref pose, seconds, clock);
        pose.Step = 0.10f * MathF.Sin(clock * 9);
        pose.Lift = 0.06f * MathF.Abs(MathF.Sin(clock * 9));
        pose.Roll = 0.07f * MathF.Sin(clock * 9);
        pose.Lean = 0.08f;
    }

    private static void Fly(ref ModelPose pose, float seconds, float clock)
    {
        Idle(ref pose, seconds, clock);
        pose.Lean = 0.38f;
        pose.HeadPitch = -0.25f;
        pose.Lift = 0.30f + 0.07f * MathF.Sin(clock * 9);
        (pose.WingBeat, pose.WingRate, pose.WingLift) = (0.95f, 11, 0.2f);
        pose.Step = 0.02f;
    }

    private static void Attack(ref ModelPose pose, float seconds, float clock)
    {
        Idle(ref pose, seconds, clock);
        float back = Bump(seconds, 0, 0.16f), strike = Bump(seconds, 0.10f, 0.48f);
        pose.Lean = strike * 0.42f - back * 0.22f;
        pose.Advance = strike * 0.26f - back * 0.08f;
        pose.HeadPitch = back * -0.3f + strike * 0.1f;
        pose.Stretch *= 1 - back * 0.12f + strike * 0.10f;
        pose.WingLift += strike * 0.6f;
        pose.EyeSlant = 0.35f * Math.Max(back, strike);
    }

    private static void Hit(ref ModelPose pose, float seconds, float clock)
    {
        Idle(ref pose, seconds, clock);
        float blow = Bump(seconds, 0, 0.34f);
        pose.Lean = blow * -0.30f;
        pose.Advance = blow * -0.12f;
        pose.Stretch *= 1 - blow * 0.16f;
        pose.EyesOpen = Math.Min(pose.EyesOpen, 1 - blow * 0.88f);
        pose.WingLift -= blow * 0.4f;
    }

    private static void Die(ref ModelPose pose, float seconds, float clock)
    {
        float fall = Ease(seconds / 0.55f);
        pose.Roll = fall * 1.45f;
        pose.Lift = Bump(seconds, 0, 0.55f) * 0.22f + fall * 0.30f;
        pose.EyesOpen = Math.Max(0.08f, 1 - fall * 3);
        pose.WingLift = 0.12f - fall * 0.5f;
        pose.WingBeat *= 1 - fall;
        pose.TailSway *= 1 - fall;
    }

    private static void Sleep(ref ModelPose pose, float seconds, float clock)
    {
        pose.Stretch = 0.93f + 0.03f * MathF.Sin(clock * 1.8f);
        pose.HeadPitch = 0.24f + 0.03f * MathF.Sin(clock * 1.8f + 0.8f);
        pose.HeadRoll = 0.12f;
        pose.EyesOpen = 0.08f;
        (pose.WingLift, pose.WingBeat, pose.WingRate) = (-0.75f, 0.04f, 1.8f);
        (pose.TailSway, pose.TailRate) = (0.15f, 0.9f);
    }

    private static void Happy(ref ModelPose pose, float seconds, float clock)
    {
        Idle(ref pose, seconds, clock);
        float hop = MathF.Abs(MathF.Sin(clock * 6));
        pose.Lift = hop * 0.30f;
        pose.Stretch = 0.92f + hop * 0.14f;
        pose.Roll = 0.12f * MathF.Sin(clock * 6);
        pose.HeadRoll = -0.16f * MathF.Sin(clock * 6);
        (pose.WingBeat, pose.WingRate, pose.TailSway, pose.TailRate) = (0.8f, 14, 0.9f, 9);
        pose.EyesOpen = 0.16f + 0.84f * MathF.Abs(MathF.Sin(clock * 1.5f));
    }

    private static void Show(ref ModelPose pose, float seconds, float clock)
    {
        Idle(ref pose, seconds, clock);
        float t = Math.Clamp(seconds / 0.42f, 0, 1) - 1;
        pose.Scale = 1 + 2.7f * t * t * t + 1.7f * t * t;
    }

    private static void Hide(ref ModelPose pose, float seconds, float clock)
    {
        Idle(ref pose, seconds, clock);
        pose.Scale = Math.Max(0.001f, 1 - Ease(seconds / 0.2f));
    }

    private static void Shake(ref ModelPose pose, float seconds, float clock)
    {
        float force = Math.Max(0, 1 - seconds / 0.8f);
        pose.Roll = force * 0.20f * MathF.Sin(seconds * 34);
        pose.Stretch = 1 + force * 0.05f * MathF.Sin(seconds * 46);
    }

    /// <summary>Lids and shells hang on the neck.</summary>
    private static void Open(ref ModelPose pose, float seconds, float clock)
    {
        float t = Math.Clamp(seconds / 0.35f, 0, 1) - 1;
        pose.HeadPitch = -1.9f * (1 + 2.7f * t * t * t + 1.7f * t * t);
        pose.Stretch = 1 + 0.12f * Bump(seconds, 0, 0.3f);
    }

    /// <summary>Up and down again between two moments.</summary>
    private static float Bump(float seconds, float from, float to) =>
        seconds <= from || seconds >= to ? 0 : MathF.Sin((seconds - from) / (to - from) * MathF.PI);

    private static float Ease(float t)
    {
        t = Math.Clamp(t, 0, 1);
        return t * t * (3 - 2 * t);
    }
}
