namespace Game.MiniGames.Pool.Race;

/// <summary>Shows the faces of all swimmers on a line from the start to the flag.</summary>
sealed class RaceProgress(SwimmersContainer swimmers, Node[] markers) : Component
{
    const float Half = 330;

    /// <summary>
    /// Raised in every frame for each swimmer, with its share of the way: below 0 before the start, above 1 behind the finish.
    /// </summary>
    public event Action<Swimmer, float>? OnProgressUpdate;

    public static RaceProgress AddTo(Node canvas, SwimmersContainer swimmers)
    {
        var track = canvas.AddImage("ui/counters/pill", new(0, -84), new(2 * Half + 150, 64), At.Top, "Progress");
        track.TakesTouches = false;
        var flag = track.Node.AddImage("pool/flag", new(Half + 84, 26), new(92, 112), name: "Flag");
        (flag.TakesTouches, flag.KeepsShape) = (false, true);
        Node[] markers = [.. swimmers.Swimmers.Select(one =>
            track.Node.AddAvatar(PoolDoll.LookOf(one.Guest), new(-Half, 0), one.Guest == 0 ? 104 : 78).Node)];
        return track.Node.Add(new RaceProgress(swimmers, markers));
    }

    protected override void OnUpdate()
    {
        for (var i = 0; i < markers.Length; i++)
        {
            var swimmer = swimmers.Swimmers[i];
            var way = (swimmer.Node.WorldPosition.X - SwimmingCompetitionScene.Start) / (SwimmingCompetitionScene.Finish
                - SwimmingCompetitionScene.Start);
            markers[i].Position = new(Half * (2 * Math.Clamp(way, 0, 1) - 1), markers[i].Y);
            OnProgressUpdate?.Invoke(swimmer, way);
        }
    }
}
