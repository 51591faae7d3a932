namespace Game.Reception.Customization.Choosing;

/// <summary>Darkens everything in a hall but one thing.</summary>
public sealed class Highlighter(Node hall) : Component
{
    const float Seconds = 0.25f;

    static readonly Color _darkenedColor = Color.Hex("#7A6AA8");

    /// <summary>What is dark, with the tint that it has in the light, and how dark it is.</summary>
    readonly Dictionary<Sprite, (Color Tint, float Shade)> darkened = [];
    HashSet<Sprite> bright = [];
    Tween? change;

    public void Highlight(IEnumerable<Sprite> sprites)
    {
        bright = [.. sprites];
        foreach (var sprite in hall.AllBelow<Sprite>()) darkened.TryAdd(sprite, (sprite.Tint, 0));
        Change(() => 1);
    }

    public void SetAllToDefaultState() => Change(() => 0);

    void Change(Func<float> rest)
    {
        change?.Kill();
        var before = darkened.ToArray();
        change = Tween.Value(0, 1, Seconds, share =>
        {
            foreach (var (sprite, (tint, shade)) in before)
            {
                if (!sprite.Node.IsAlive) continue;
                var now = shade + ((bright.Contains(sprite) ? 0 : rest()) - shade) * share;
                darkened[sprite] = (tint, now);
                sprite.Tint = (tint * Color.Lerp(Color.White, _darkenedColor, now)).WithAlpha(sprite.Tint.A);
            }
        }).InRealTime().OnDone(() =>
        {
            if (rest() == 0) darkened.Clear();
        });
    }
}
