/*
 * Chooses a cookie and a glaze, paints a pattern over it, strews powder, and looks at the result.
 * Patterns and powder have surfaces of their own, whose visible shares are noted after each step
 * and compared again at the end. Each step begins when its panel is shown and ends with the button
 * that completes it.
 */
using Game.MiniGames.Seasons.Cookies;

namespace Walks.Seasons;

/// <summary>A cookie is glazed, painted and powdered. The seed chooses the feast.</summary>
sealed class Cookies : FeastDish
{
    protected override Dishes Kind => Seed % 2 == 1 ? Dishes.Cookies : Dishes.WinterCookies;

    protected override void Play(Child child)
    {
        // The pick is added to the first variant of the feast, so the variants of each feast have
        // to follow one another in the enum.
        var variant = Kind == Dishes.Cookies ? CookieVariant.Bat + child.Pick(5) : CookieVariant.Santa_Claus + child.Pick(7);
        Take(child, variant.ToString());
        var glaze = child.Pick(ChoiseColor.Glazes);
        Take(child, $"Glaze{glaze}");
        var cookie = child.Find("Cookie").Require<Cookie>();

        AwaitPanel(child, "Patterns");
        var patterns = cookie.Surfaces[0].Node.GetBelow<Drawable>()!.Surface;
        child.Expect(patterns.ShareVisible == 0, "the cookie is painted already");
        // Four strokes, at 2, 1.5, 1 and 0.5, come before a pattern is tapped, and six more, from
        // 0 down to -2.5, after it; together they have to cover over 80 %.
        for (var y = 2f; y > 0; y -= 0.5f) Stroke(child, y);
        child.Tap($"Patterns{1 + child.Pick(8)}");
        for (var y = 0f; y > -2.6f; y -= 0.5f) Stroke(child, y);
        child.Wait(1);
        var painted = patterns.ShareVisible;
        child.Expect(painted > 0.8f, $"only {painted:P0} of the cookie are painted");
        Complete(child);

        AwaitPanel(child, "Powders");
        var powder = cookie.Powder!.Node.GetBelow<Drawable>()!.Surface;
        Stroke(child, 0.8f);
        child.Tap($"Powders{9 + child.Pick(6)}");
        Stroke(child, -0.8f);
        var powdered = powder.ShareVisible;
        child.Expect(powdered > 0.01f, "no powder has fallen on it");
        Complete(child);
        child.Wait(1.5f);
        var seen = child.Sees(cookie.Node);
        child.Expect(seen.Contains($"{Cookie.NameOf(variant)}-shine") && seen.Contains($"glaze-{glaze}"), "it is another cookie");
        // Exact equality is meant: after its step has ended, a surface must not take any more
        // paint.
        child.Expect(patterns.ShareVisible == painted && powder.ShareVisible == powdered, "something has changed on it");
    }

    static void Take(Child child, string cookie)
    {
        // The cookie is tapped only once it has grown to nearly its size on the tray.
        child.Await(() => child.Find(cookie).Scale.X > 0.39f, "cookie on the tray");
        child.Tap(cookie);
    }

    static void AwaitPanel(Child child, string name) =>
        child.Await(() => child.Find(name).Require<SelectableItemsPanel>().Mover.IsShown, name);

    static void Complete(Child child)
    {
        child.Await(() => World.Scene!.Root.GetBelow<CompleteStepButton>()!.IsShown, "button that ends the step");
        child.Tap("Complete");
    }

    static void Stroke(Child child, float y) => child.Stroke(child.Find("Cookie").WorldPosition + new Vector2(0, y), 2.6f);
}
