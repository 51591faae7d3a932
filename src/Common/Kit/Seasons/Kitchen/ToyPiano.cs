namespace Common.Kit.Seasons.Kitchen;

/// <summary>
/// Those that are there greet each new one: they hop one after the other, each a tone higher, as if somebody played a toy piano. So the
/// song grows with them. Nothing waits for it: whoever comes meanwhile lets it begin anew.
/// </summary>
public sealed class ToyPiano : Component
{
    const float Beat = 0.14f;

    sealed class Key(Node node)
    {
        public Node Node { get; } = node;
        public Tween? Hop { get; set; }
    }

    readonly List<Key> keys = [];
    Routine? song;
    Tween? joy;

    /// <summary>The sound of a key, whose pitch is that of a fifth above the first one.</summary>
    public required string Sound { get; init; }

    /// <summary>How high they hop, in their parent's units.</summary>
    public float Height { get; init; } = 0.45f;

    /// <summary>The animal of the room, and what it does when somebody arrives.</summary>
    public Node? Animal { get; init; }
    public required TweenEffect Joy { get; init; }

    /// <summary>Adds somebody who has arrived, and lets all greet, the new one last.</summary>
    public void Greet(Node arrived)
    {
        if (Animal != null && joy is not { IsOver: false }) joy = Joy.Apply(Animal);
        keys.Add(new(arrived));
        song?.Stop();
        song = Run(Play());
    }

    IEnumerator Play()
    {
        foreach (var (i, key) in keys.ToArray().Index())
        {
            AudioController.PlaySound(Sound).Pitch(MusicalScale.Pitch(i));
            if (key.Hop is not { IsOver: false }) key.Hop = new FunTouchItem { JumpHeight = Height }.Apply(key.Node);
            yield return Wait.Seconds(Beat);
        }
    }
}
