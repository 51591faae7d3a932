namespace Game.MiniGames.Garden.Bonsai.Tools;

/// <summary>A tool that does its work by itself as soon as the child has brought it to its place.</summary>
abstract class DragNDropAnimator : Component
{
    protected Node Graphics => field ??= Node.Require<BonsaiInstrument>().Graphics;

    /// <param name="place">The middle of the pot's soil.</param>
    public abstract Task AnimateInteraction(Vector2 place);
}

/// <summary>Turns the bag over, squeezes it twice, and puts it upright again.</summary>
sealed class SoilPackAnimator : DragNDropAnimator
{
    const float Angle = 140, DropAngle = 158, Squeeze = 0.38f;

    public override async Task AnimateInteraction(Vector2 place)
    {
        var soil = Node.Add("Soil", new(-0.62f, -1.1f)).Add(new Particles(BonsaiEffects.Soil, order: -1));
        soil.Stop();
        Node.MoveTo(place + new Vector2(0.62f, 2.4f), 0.5f).With(Ease.OutSine);
        await Graphics.TurnTo(Angle, 0.5f).With(Ease.InOutSine);
        soil.Play();
        Graphics.TurnTo(DropAngle, 2 * Squeeze).With(Ease.InSine);
        await Graphics.ScaleTo(new Vector2(0.86f, 1.08f), Squeeze).Loop(4, LoopMode.BackAndForth);
        soil.Stop();
        await Delay.Seconds(0.75f);
        Graphics.TurnTo(0, 0.5f).With(Ease.InOutSine);
    }
}

/// <summary>Lets the seed hop up and into the soil.</summary>
sealed class SeedAnimator : DragNDropAnimator
{
    public override async Task AnimateInteraction(Vector2 place)
    {
        await Node.MoveTo(place + new Vector2(0, 1.5f), 0.5f).With(Ease.OutSine);
        Graphics.ScaleTo(0.2f, 1).With(Ease.InQuad);
        await Node.MoveTo(place + new Vector2(0, 0.1f), 1).With(Ease.InBack);
    }
}

/// <summary>Unrolls the wire until the roll is used up.</summary>
sealed class WireAnimator : DragNDropAnimator
{
    public override async Task AnimateInteraction(Vector2 place)
    {
        Graphics.TurnBy(-360, 1);
        await Graphics.ScaleTo(0, 1).With(Ease.InBack);
    }
}

/// <summary>A tool with two blades.</summary>
abstract class ScissorsAnimator : DragNDropAnimator
{
    const float CutTime = 0.1f;

    protected virtual float Swing => 9;

    protected async Task Cut()
    {
        await Close(Swing);
        await Close(0);
    }

    async Task Close(float degrees)
    {
        Graphics.Children[0].TurnTo(-degrees, CutTime).With(Ease.OutSine);
        await Graphics.Children[1].TurnTo(degrees, CutTime).With(Ease.OutSine);
    }
}

/// <summary>Lets the pliers snap their way up along the trunk.</summary>
sealed class WireScissorsAnimator : ScissorsAnimator
{
    const int CutTimes = 7;
    const float Pause = 0.12f;

    /// <summary>The points along the trunk, in the world.</summary>
    public IReadOnlyList<Vector2> Way { get; set; } = [];

    public override async Task AnimateInteraction(Vector2 place)
    {
        var way = Way.Select(point => point - Node.Require<BonsaiInstrument>().Tip).ToArray();
        await Node.MoveTo(way[0], 0.5f).With(Ease.OutSine);
        Node.MoveAlong(way, CutTimes * (0.2f + Pause)).With(Ease.InOutSine);
        for (var i = 0; i < CutTimes; i++)
        {
            await Cut();
            await Delay.Seconds(Pause);
        }
    }
}

/// <summary>Cuts a cluster of leaves with three snips, after the scissors were brought there.</summary>
sealed class LeavesScissorsAnimator : ScissorsAnimator
{
    const float PrepareSeconds = 0.3f, Lean = 40;

    /// <param name="angle">The angle by which the scissors turn from how they lie in the hand.</param>
    public async Task MoveAndRotate(Vector2 place, float angle)
    {
        var tip = Node.Require<BonsaiInstrument>().Tip.Turned(angle);
        Graphics.TurnTo(Lean + angle, PrepareSeconds);
        await Node.MoveTo(place - tip, PrepareSeconds).With(Ease.OutSine);
    }

    /// <summary>Makes one cut while the child holds the scissors.</summary>
    public void Snip() => Run(Cut);

    public override async Task AnimateInteraction(Vector2 place)
    {
        for (var i = 0; i < 3; i++) await Cut();
        Graphics.TurnTo(Lean, 0.5f);
    }
}
