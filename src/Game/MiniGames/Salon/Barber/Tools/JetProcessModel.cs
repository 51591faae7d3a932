namespace Game.MiniGames.Salon.Barber.Tools;

/// <summary>
/// Lets water or wind come out of the tool as long as the child holds it. The process fills as the jet carries things away.
/// </summary>
/// <param name="left">Returns the places that are still to be done.</param>
sealed class JetProcessModel(Sponge tool, Particles jet, string sound, Func<IReadOnlyList<Vector2>> left) : FillProcess(1)
{
    int all;

    /// <summary>Shows a way over the places that are still to be done.</summary>
    public override void StartHint(DefaultHintService hints, Node? at) => hints.StartPathHint(() =>
    {
        var places = left();
        return [.. places.Where((_, i) => i % Math.Max(1, places.Count / 5) == 0)];
    }, 2);

    protected override void Listen(bool listen)
    {
        if (listen)
        {
            all = left().Count;
            tool.startDrag += Open;
            tool.endDrag += Close;
            if (tool.IsHeld) Open(); // the child has taken it while it came
            return;
        }
        tool.startDrag -= Open;
        tool.endDrag -= Close;
        Close();
    }

    /// <summary>Turns the tool, whose jet points to the left, towards the nearest place that is still to be done.</summary>
    public void LookAtObject()
    {
        var from = jet.Node.WorldPosition;
        if (left() is not { Count: > 0 } places) return;
        var way = from - places.MinBy(place => Vector2.DistanceSquared(place, from));
        tool.Node.TurnTo(MathF.Atan2(way.Y, way.X) * 180 / MathF.PI, 0.2f);
    }

    void Open()
    {
        Pointer.IsHolding = true; // the jet also works while the finger lies still
        jet.Play();
        AudioController.PlayUnlessPlaying(sound, loop: true);
        Begin();
    }

    void Close()
    {
        jet.Stop();
        AudioController.StopSound(sound, StreamGroup.FX);
        LetGo();
    }

    protected override void OnUpdate()
    {
        if (all > 0 && 1 - (float)left().Count / all is var share && share > Percent) GoOn(share - Percent);
    }
}
