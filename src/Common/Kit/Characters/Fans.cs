namespace Common.Kit.Characters;

/// <summary>A row of dolls who watch a match. They sway, and cheer when there is a reason.</summary>
public sealed class Fans : Component
{
    const float PoolSize = 0.4f, BehindBoards = 3.02f, Sway = 0.07f;

    /// <summary>Nobody of them plays along.</summary>
    const int First = 4;

    static readonly string[] joy = ["laugh", "wave", "cheer", "jump"];

    readonly List<Skeleton> fans = [];

    /// <summary>They stay on the ground, because somebody plays behind them.</summary>
    public bool IsCalm { get; set; }

    /// <param name="feet">The middle of the row: they look there.</param>
    /// <param name="veil">The light in which they stand.</param>
    /// <param name="guest">The number of the first one: each number is somebody else.</param>
    /// <param name="places">How far to the right of the middle each one stands.</param>
    public static Fans AddTo(Node parent, Vector2 feet, float size, Color veil, int order, int guest, params ReadOnlySpan<float> places)
    {
        var row = new Fans();
        var node = parent.Add("Fans", feet);
        for (var i = 0; i < places.Length; i++)
        {
            var doll = node.AddDoll(PoolDoll.LookOf(guest + i), new(places[i], 0), size: size).Doll;
            if (places[i] > 0) doll.Node.Scale = new(-size, size);
            (doll.SortingOrder, doll.Veil) = (order + i, veil);
            doll.Node.MoveBy(new(0, Sway), 0.7f + 0.13f * i).BackAndForth();
            doll.Ended += _ => doll.Play("idle_0", loop: true);
            row.fans.Add(doll);
        }
        return node.Add(row);
    }

    /// <summary>Behind the painted boards at the pool's far edge.</summary>
    public static Fans AddToPool(Node parent, PoolLight light, float middle, params ReadOnlySpan<float> places) =>
        AddTo(parent, StageArt.At(960, PoolSide.Edge - 60) + new Vector2(middle, -BehindBoards * PoolSize), PoolSize, light.Veil,
            PoolSide.Behind, First, places);

    /// <summary>One after the other, like a wave.</summary>
    public void Cheer() => Run(async () =>
    {
        foreach (var fan in fans)
        {
            fan.Play(Chance.Pick(IsCalm ? joy[..2] : joy), loop: false);
            await Delay.Seconds(0.12f);
        }
    });
}
