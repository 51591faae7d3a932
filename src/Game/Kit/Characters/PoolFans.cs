using Game.Characters;
using Game.Kit.Water;

namespace Game.Kit.Characters;

/// <summary>A row of dolls behind the painted boards at the pool's far edge. They sway, and cheer when there is a reason.</summary>
public sealed class PoolFans : Component
{
    const float Size = 0.4f, Feet = 3.02f, Sway = 0.07f;

    /// <summary>Nobody of them plays along.</summary>
    const int First = 4;

    static readonly string[] joy = ["cheer", "jump", "laugh", "wave"];

    readonly List<Skeleton> fans = [];

    /// <param name="middle">Of the row: they look there.</param>
    /// <param name="places">How far to the right of it each one stands.</param>
    public static PoolFans AddTo(Node parent, PoolLight light, float middle, params ReadOnlySpan<float> places)
    {
        var row = new PoolFans();
        var node = parent.Add("Fans", StageArt.At(960, PoolSide.Edge - 60) + new Vector2(middle, 0));
        for (var i = 0; i < places.Length; i++)
        {
            var doll = node.AddDoll(PoolDoll.LookOf(First + i), new(places[i], -Feet * Size), size: Size).Doll;
            if (places[i] > 0) doll.Node.Scale = new(-Size, Size);
            (doll.SortingOrder, doll.Veil) = (PoolSide.Behind + i, light.Veil);
            doll.Node.MoveBy(new(0, Sway), 0.7f + 0.13f * i).With(Ease.InOutSine).Loop(mode: LoopMode.BackAndForth);
            doll.Ended += _ => doll.Play("idle_0", loop: true);
            row.fans.Add(doll);
        }
        return node.Add(row);
    }

    /// <summary>One after the other, like a wave.</summary>
    public void Cheer() => Run(async () =>
    {
        foreach (var fan in fans)
        {
            fan.Play(Chance.Pick(joy), loop: false);
            await Delay.Seconds(0.12f);
        }
    });
}
