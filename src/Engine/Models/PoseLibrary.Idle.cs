/*
 * Makes the pose of a figure that has nothing to do. Idle first lays down the breathing and then
 * lets one habit from a fixed round change it, each in a slot of Rest seconds. Habits get their
 * time counted from their own start and fade to nothing outside it through Hold and Bump, so no
 * slot begins or ends with a jump. They add to or multiply what Breathe has set, which is why it
 * must run first.
 */
namespace ROzuredura.Engine.Models;

/// <summary>Standing about: slow breath, a look around, and now and then a stretch, a sneeze or a yawn.</summary>
internal static partial class PoseLibrary
{
    /// <summary>Between two of these habits a figure just stands.</summary>
    private const float Rest = 6.5f;

    /// <summary>
    /// A habit listed more often comes more often. The length matters to Idle: it must share no
    /// factor with 5, or some entries would never have their turn.
    /// </summary>
    private static readonly PoseMaker[] Habits = [LookAround, StretchOut, LookAround, Sneeze, ShakeOff, Yawn, LookAround, StompAbout];

    /// <summary>
    /// Follows the clock alone, so entering the state does not restart the round. The clock must
    /// not be negative, as the index would be too.
    /// </summary>
    private static void Idle(ref ModelPose pose, float seconds, float clock)
    {
        Breathe(ref pose, clock);
        // At clock 16 the slot is 2 and 3.0 seconds of it have passed.
        float turn = clock / Rest, since = (turn - MathF.Floor(turn)) * Rest;
        // Steps of five through eight entries give 0, 5, 2, 7, 4, 1, 6, 3. Habits start 2.5
        // seconds into the slot, and the longest is over 1.5 seconds before its end.
        Habits[(int)(MathF.Floor(turn) * 5 % Habits.Length)](ref pose, since - 2.5f, clock);
    }

    private static void Breathe(ref ModelPose pose, float clock)
    {
        float breath = MathF.Sin(clock * 2.6f);
        pose.Stretch = 1 + 0.022f * breath;
        // The head follows the breath about a quarter of a second late.
        pose.HeadPitch = 0.035f * MathF.Sin(clock * 2.6f - 0.7f);
        pose.HeadRoll = 0.05f * MathF.Sin(clock * 1.1f);
        pose.Roll = 0.018f * MathF.Sin(clock * 1.3f);
        (pose.WingLift, pose.WingBeat, pose.WingRate) = (0.36f, 0.12f, 2.6f);
        (pose.TailSway, pose.TailRate) = (0.42f, 2.1f);
        // A blink every 3.1 seconds: the eyes go from open to 0.08 in 0.08 seconds, and back in as
        // many.
        float sinceBlink = clock % 3.1f;
        if (sinceBlink < 0.16f) pose.EyesOpen = 0.08f + 0.92f * MathF.Abs(sinceBlink / 0.08f - 1);
    }

    private static void LookAround(ref ModelPose pose, float at, float clock)
    {
        // Hold takes 0.28 seconds to rise and to fall, so the first look is full from 0.28 to
        // 0.82.
        float left = Hold(at, 0, 1.1f), right = Hold(at, 1.2f, 2.5f);
        pose.Turn = 0.16f * (right - left);
        pose.HeadRoll += 0.13f * (left - right);
        pose.EyeLook = 0.016f * (right - left);
        pose.HeadPitch -= 0.06f * (left + right);
    }

    /// <summary>First down in front, then up on the toes with wide wings.</summary>
    private static void StretchOut(ref ModelPose pose, float at, float clock)
    {
        // The two overlap by a tenth of a second, so the crouch flows into the stretch.
        float down = Hold(at, 0, 0.9f), up = Hold(at, 0.8f, 2.2f);
        pose.Lean = 0.20f * down - 0.10f * up;
        pose.Stretch *= 1 - 0.10f * down + 0.11f * up;
        pose.HeadPitch += 0.22f * down - 0.34f * up;
        pose.WingLift += 0.55f * up - 0.25f * down;
        pose.WingBeat *= 1 - up;
        // The smaller value wins, so a blink still shows.
        pose.EyesOpen = Math.Min(pose.EyesOpen, 1 - 0.85f * up);
        pose.EyeArch = 0.4f * up;
        pose.Mouth = 0.20f * up;
    }

    /// <summary>Two short breaths in, and out it comes: the sneeze throws the whole dragon back.</summary>
    private static void Sneeze(ref ModelPose pose, float at, float clock)
    {
        // The first breath counts half, and the blow starts just before the second has ended.
        float draw = Bump(at, 0, 0.4f) * 0.5f + Bump(at, 0.4f, 1.05f), blow = Bump(at, 0.95f, 1.3f), after = Bump(at, 1.2f, 1.9f);
        pose.HeadPitch += -0.30f * draw + 0.42f * blow;
        pose.Stretch *= 1 + 0.07f * draw - 0.13f * blow;
        pose.Advance = -0.10f * blow;
        pose.WingLift += 0.25f * draw - 0.2f * blow;
        // Capped at 1, so the eyes never close further than 0.1.
        pose.EyesOpen = Math.Min(pose.EyesOpen, 1 - 0.9f * Math.Min(1, draw * 0.6f + blow * 1.4f));
        pose.Mouth = 0.14f * draw + 0.5f * blow;
        pose.HeadRoll += 0.10f * after * MathF.Sin(at * 24);
    }

    private static void ShakeOff(ref ModelPose pose, float at, float clock)
    {
        float force = Hold(at, 0, 1.0f);
        pose.Roll += 0.09f * force * MathF.Sin(at * 26);
        // The head swings against the body and slightly later.
        pose.HeadRoll -= 0.20f * force * MathF.Sin(at * 26 - 0.9f);
        pose.WingLift += 0.12f * force;
        pose.EyesOpen = Math.Min(pose.EyesOpen, 1 - 0.8f * force);
    }

    private static void Yawn(ref ModelPose pose, float at, float clock)
    {
        float wide = Hold(at, 0, 1.8f);
        pose.HeadPitch -= 0.26f * wide;
        pose.Mouth = 0.52f * wide;
        pose.EyesOpen = Math.Min(pose.EyesOpen, 1 - 0.88f * wide);
        pose.EyeArch = 0.25f * wide;
        pose.Stretch *= 1 + 0.04f * wide;
    }

    private static void StompAbout(ref ModelPose pose, float at, float clock)
    {
        float busy = Hold(at, 0, 1.7f);
        // Step and roll share one sine, so the body rocks in time with the feet.
        pose.Step = 0.07f * busy * MathF.Sin(at * 11);
        pose.Roll += 0.05f * busy * MathF.Sin(at * 11);
        pose.Turn = 0.22f * busy * MathF.Sin(at * 1.9f);
    }

    /// <summary>Softly on, and softly off again.</summary>
    private static float Hold(float seconds, float from, float to) => Ease((seconds - from) / 0.28f) * Ease((to - seconds) / 0.28f);
}
