namespace Common.Kit.Painting;

/// <summary>
/// Foam on hair or skin: bubbles at fixed places that grow where soap passes and go where water meets them. Put its node below a
/// <see cref="BoneFollower"/>, and it stays on the doll.
/// </summary>
public sealed class FoamController : Component
{
    readonly List<BubbleWash> all = [];

    public IReadOnlyList<BubbleWash> AllBubbles => all;

    public int GetAllBubblesCount => all.Count;

    /// <summary>Whether there is a bubble of any foam at this place in the world.</summary>
    public static bool IsOnBubble(Vector2 world) =>
        Physics.At(world, 1 << APaintProcessController.Layer).Any(hit => hit.Node.Tag == BubbleWash.Tag);

    public int ActiveCount => all.Count(bubble => bubble.IsBubbleActive);

    /// <summary>Called when the number of bubbles has changed.</summary>
    public event Action? Changed;

    /// <param name="places">The places of the bubbles, from the node.</param>
    /// <param name="scale">The bubbles' size, as a factor of the picture's own.</param>
    public static FoamController AddTo(Node node, IEnumerable<Vector2> places, string picture, float scale = 1, int order = 0)
    {
        var foam = node.Add<FoamController>();
        foreach (var place in places)
        {
            var bubble = node.Add("Bubble", place);
            bubble.Scale = new(scale * Chance.Range(0.85f, 1.2f));
            bubble.Add(new Sprite(picture, order));
            bubble.Add(new CircleCollider(Picture.Load(picture).Size.X / 250) { IsTrigger = true });
            foam.Add(bubble.Add<BubbleWash>());
        }
        return foam;
    }

    void Add(BubbleWash bubble)
    {
        all.Add(bubble);
        bubble.OnBubbleActive += _ => Changed?.Invoke();
        bubble.OnBubbleDeActive += _ => Changed?.Invoke();
    }

    /// <summary>Lets the bubbles grow that the soap passes on its way.</summary>
    public void Soap(Vector2 from, Vector2 to, float radius)
    {
        foreach (var bubble in all)
            if (IsOnWay(bubble, from, to, radius)) bubble.ActiveBubble();
    }

    /// <summary>Removes the bubbles that a napkin or a sponge passes on its way.</summary>
    public void Wipe(Vector2 from, Vector2 to, float radius)
    {
        foreach (var bubble in all)
            if (IsOnWay(bubble, from, to, radius)) bubble.DeactiveBubble();
    }

    static bool IsOnWay(BubbleWash bubble, Vector2 from, Vector2 to, float radius)
    {
        var (at, way) = (bubble.Node.WorldPosition, to - from);
        var share = way == default ? 0 : Math.Clamp(Vector2.Dot(at - from, way) / way.LengthSquared(), 0, 1);
        return Vector2.Distance(at, from + way * share) <= radius;
    }

    /// <summary>Lets all remaining bubbles grow.</summary>
    public void Fill()
    {
        foreach (var bubble in all) bubble.ActiveBubble();
    }

    /// <summary>Removes all remaining bubbles.</summary>
    public void Vanish()
    {
        foreach (var bubble in all) bubble.DeactiveBubble();
    }

    /// <summary>Shows all bubbles at once.</summary>
    public void Create()
    {
        foreach (var bubble in all) bubble.CreateBubble();
    }

    /// <summary>
    /// Lets particles, such as the drops of a shower or a wave of wind, wash away the bubbles that they meet. The effect needs the painting
    /// layer in <see cref="ParticleEffect.CollidesWith"/>.
    /// </summary>
    public void WashWith(Particles water) => water.Met += collider => all.Find(bubble => bubble.Node == collider.Node)?.DeactiveBubble();
}
