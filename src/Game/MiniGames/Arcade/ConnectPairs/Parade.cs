namespace Game.MiniGames.Arcade.ConnectPairs;

/// <summary>Brings back all joined toys at the end, without their twins, and lets them dance. Then the friend ducks, and the panel comes.</summary>
sealed class Parade : Component
{
    const int Columns = 3;
    const float Distance = 2.5f, Size = 1.45f, PopTime = 0.35f, Rhythm = 0.12f, Pause = 0.8f;

    /// <summary>
    /// How far the friend ducks behind the machine's buttons, where the panel would cut the face, and how small she makes herself there, so
    /// that her feet don't come out below.
    /// </summary>
    const float Duck = 2.2f, Crouch = 0.65f, DuckTime = 0.4f;

    readonly List<string> found = [];

    public required PairItemsBinder Binder { get; init; }
    public required Fans Friend { get; init; }

    protected override void OnEnable() => Binder.OnPaired += Remember;

    protected override void OnDisable() => Binder.OnPaired -= Remember;

    void Remember(PairItem one, PairItem other) => found.Add(one.Node.Name);

    public float Seconds => found.Count * Rhythm + Pause;

    public async Task Show()
    {
        var rows = (found.Count + Columns - 1) / Columns;
        for (var i = 0; i < found.Count; i++)
        {
            var inRow = Math.Min(Columns, found.Count - i / Columns * Columns);
            var place = new Vector2(i % Columns - (inRow - 1) / 2f, (rows - 1) / 2f - i / Columns) * Distance;
            var toy = ConnectPairScene.Art.Put(Node, "toy-" + found[i], place, order: 40).Node;
            ConnectPairScene.Art.Put(toy, "shine", order: 41);
            toy.Scale = default;
            toy.ScaleTo(Size, PopTime).With(Ease.OutBack);
            toy.Add(new Levitation());
            AudioController.PlaySound(HittingSoundCaller.Sounds[i % HittingSoundCaller.Sounds.Length]);
            await Delay.Seconds(Rhythm);
        }
        await Delay.Seconds(Pause - DuckTime);
        Friend.Node.MoveBy(new(0, -Duck), DuckTime).With(Ease.InSine);
        Friend.Node.ScaleTo(new Vector2(1, Crouch), DuckTime).With(Ease.InSine);
    }
}
