namespace Game.Reception.Customization.Choosing;

/// <summary>Darkens everything in a hall but one thing. Darkened lamps go out, because their glow would be a dark cloud.</summary>
public sealed class Highlighter(Node hall) : Component
{
    const float Seconds = 0.25f;
    const string On = "-on", Off = "-off";

    static readonly Color _darkenedColor = Color.Hex("#7A6AA8");

    /// <summary>The darkened sprites, with the tint that they have in the light, and how dark they are.</summary>
    readonly Dictionary<Sprite, (Color Tint, float Shade)> darkened = [];
    readonly HashSet<Sprite> wentOut = [];
    HashSet<Sprite> bright = [];
    Tween? change;

    public void Highlight(IEnumerable<Sprite> sprites)
    {
        bright = [.. sprites];
        foreach (var sprite in hall.AllBelow<Sprite>())
        {
            darkened.TryAdd(sprite, (sprite.Tint, 0));
            if (bright.Contains(sprite)) LightUp(sprite);
            else if (Switch(sprite, On, Off)) wentOut.Add(sprite);
        }
        Change(() => 1);
    }

    public void SetAllToDefaultState()
    {
        foreach (var sprite in wentOut.ToArray()) LightUp(sprite);
        Change(() => 0);
    }

    void LightUp(Sprite sprite)
    {
        if (wentOut.Remove(sprite)) Switch(sprite, Off, On);
    }

    /// <summary>Changes a lamp's picture between on and off; false for sprites that have no such pictures.</summary>
    static bool Switch(Sprite sprite, string from, string to)
    {
        if (sprite.Picture?.Name is not { } name || !name.EndsWith(from, StringComparison.Ordinal)) return false;
        var other = name[..^from.Length] + to;
        if (!Picture.Exists(other)) return false;
        (sprite.Picture, sprite.Pivot) = (Picture.Load(other), ArtPoints.Anchor(Looks.Usual(other)));
        return true;
    }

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
