namespace Common.Kit.Characters;

/// <summary>A row of dolls who watch a match. They sway, and cheer when there is a reason.</summary>
public sealed class Fans : Component
{
    const float PoolSize = 0.4f, BehindBoards = 3.02f, Sway = 0.07f, Bend = 0.985f;

    /// <summary>The number of the first fan's look, chosen so that no fan looks like a guest who plays.</summary>
    const int First = 4;

    static readonly string[] joy = ["laugh", "wave", "cheer", "jump"];

    readonly List<Skeleton> fans = [];

    /// <summary>Whether the fans only laugh and wave instead of jumping, because somebody plays behind them.</summary>
    public bool IsCalm { get; set; }

    /// <summary>Adds fans whose feet are hidden. They sway up and down.</summary>
    /// <param name="feet">The middle of the row, towards which the fans look.</param>
    /// <param name="veil">The colour that tints the fans, as the light of the stage does.</param>
    /// <param name="guest">The number of the first fan's look; the others follow.</param>
    /// <param name="places">Each fan's distance from the middle, positive to the right.</param>
    public static Fans AddTo(Node parent, Vector2 feet, float size, Color veil, int order, int guest, params ReadOnlySpan<float> places)
    {
        var row = Add(parent, feet, size, veil, order, guest, places);
        foreach (var (i, fan) in row.fans.Index()) fan.Node.MoveYTo(Sway, Pace(i)).BackAndForth();
        return row;
    }

    /// <summary>Adds fans who are seen from head to foot. They bend a little instead, because their feet stay on the floor.</summary>
    public static Fans AddToFloor(Node parent, Vector2 feet, float size, int order, int guest, params ReadOnlySpan<float> places)
    {
        var row = Add(parent, feet, size, Color.White, order, guest, places);
        foreach (var (i, fan) in row.fans.Index())
        {
            fan.AddShadow();
            fan.Node.ScaleTo(fan.Node.Scale * new Vector2(1, Bend), Pace(i)).BackAndForth();
        }
        return row;
    }

    /// <summary>The seconds of one movement, for each fan other ones.</summary>
    static float Pace(int fan) => 0.7f + 0.13f * fan;

    static Fans Add(Node parent, Vector2 feet, float size, Color veil, int order, int guest, ReadOnlySpan<float> places)
    {
        var row = new Fans();
        var node = parent.Add("Fans", feet);
        for (var i = 0; i < places.Length; i++)
        {
            var doll = node.AddDoll(PoolDoll.LookOf(guest + i), new(places[i], 0), size: size).Doll;
            if (places[i] > 0) doll.Node.Scale = new(-size, size);
            (doll.SortingOrder, doll.Veil) = (order + i, veil);
            doll.Ended += _ => doll.Play("idle_0", loop: true);
            row.fans.Add(doll);
        }
        return node.Add(row);
    }

    /// <summary>Adds fans behind the painted boards at the pool's far edge.</summary>
    public static Fans AddToPool(Node parent, PoolLight light, float middle, params ReadOnlySpan<float> places) =>
        AddTo(parent, StageArt.At(960, PoolSide.Edge - 60) + new Vector2(middle, -BehindBoards * PoolSize), PoolSize, light.Veil,
            PoolSide.Behind, First, places);

    /// <summary>Lets the fans cheer one after the other, like a wave.</summary>
    public void Cheer() => Run(async () =>
    {
        foreach (var fan in fans)
        {
            fan.Play(Chance.Pick(IsCalm ? joy[..2] : joy), loop: false);
            await Delay.Seconds(0.12f);
        }
    });
}
