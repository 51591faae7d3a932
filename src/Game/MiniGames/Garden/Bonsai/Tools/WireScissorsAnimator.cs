namespace Game.MiniGames.Garden.Bonsai.Tools;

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
