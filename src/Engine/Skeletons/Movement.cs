namespace Engine.Skeletons;

/// <summary>The change of a bone from its rest pose. Lengths are pixels of the art, y downwards; degrees run clockwise.</summary>
struct BoneMove
{
    public float Turn;
    public Vector2 Move;
    public Vector2 Scale;

    public static readonly BoneMove None = new() { Scale = Vector2.One };

    public static BoneMove Mix(in BoneMove from, in BoneMove to, float share) => new()
    {
        Turn = from.Turn + (to.Turn - from.Turn) * share,
        Move = Vector2.Lerp(from.Move, to.Move, share),
        Scale = Vector2.Lerp(from.Scale, to.Scale, share),
    };
}

enum BoneChannel { Turn, Move, Scale }

/// <summary>How one bone turns, moves or stretches over time, in straight lines between keys.</summary>
sealed record BoneKeys(int Bone, BoneChannel Channel, float[] Times, Vector2[] Values)
{
    public void Apply(float time, Span<BoneMove> pose)
    {
        var value = At(time);
        ref var bone = ref pose[Bone];
        if (Channel == BoneChannel.Turn) bone.Turn = value.X;
        else if (Channel == BoneChannel.Move) bone.Move = value;
        else bone.Scale = value;
    }

    Vector2 At(float time)
    {
        var next = KeyTimes.After(Times, time);
        if (next == 0) return Values[0];
        if (next == Times.Length) return Values[^1];
        return Vector2.Lerp(Values[next - 1], Values[next], (time - Times[next - 1]) / (Times[next] - Times[next - 1]));
    }
}

/// <summary>A value that changes in steps over time: a slot's picture, or the order of the slots.</summary>
sealed record StepKeys(int Target, float[] Times, int[] Values)
{
    const float Tolerance = 1e-4f;

    public int At(float time) => Values[Math.Max(0, KeyTimes.After(Times, time + Tolerance) - 1)];
}

static class KeyTimes
{
    /// <summary>The index of the first key later than this time.</summary>
    public static int After(float[] times, float time)
    {
        int low = 0, high = times.Length;
        while (low < high)
        {
            var middle = (low + high) / 2;
            if (times[middle] <= time) low = middle + 1;
            else high = middle;
        }
        return low;
    }
}
