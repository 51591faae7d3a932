namespace Game.MiniGames.Garden.Bonsai.Tools;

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
