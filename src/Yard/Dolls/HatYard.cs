/*
 * Build stands one doll for each entry of HatsForHair.All in a grid, and Show puts a single hat on
 * all of them, hiding those whose own list lacks it. The dolls and the joined list of hats are
 * filled once in Build and must be ready before Show runs. The two arrow buttons call Show with a
 * neighbouring number, while the eye calls Turn, which leaves the hat alone.
 */
using Game.MiniGames.Fashion.Fitting;

namespace Yard.Dolls;

/// <summary>
/// One hat on all hair that goes with it, to see whether any sticks out. The arrows change the hat, and the eye the side from which it is
/// seen.
/// </summary>
public sealed class HatYard : Scene
{
    const int Columns = 11;
    const float Size = 0.36f;

    static readonly Vector2 first = new(-8.4f, 0.9f), step = new(1.68f, -2.05f);

    readonly List<(Skeleton Doll, IReadOnlyList<string> Hats)> dolls = [];
    IReadOnlyList<string> hats = [];
    int hat;

    protected override void Build()
    {
        Root.Add("Camera").Add(new Camera { Background = Color.Hex("#FFE9E3") });
        foreach (var (hair, fitting) in HatsForHair.All)
        {
            // The count before adding is the index of the new doll: index 11 gives column 0, row
            // 1, and so the place (-8.4, -1.15).
            var place = new Vector2(dolls.Count % Columns, dolls.Count / Columns);
            var node = Root.Add(hair, first + place * step);
            node.Scale = new(Size);
            var doll = node.Add(new Skeleton("doll", "3_4") { SortingOrder = (int)place.Y });
            doll.Wear("hair", SkinNames.Read(hair).Name);
            dolls.Add((doll, fitting));
        }
        // Several hairs can share a hat, so repeats are dropped, and so is the entry that stands
        // for no hat.
        hats = [.. dolls.SelectMany(doll => doll.Hats).Where(name => name != SkinVariant.Nothing).Distinct()];
        Show(0);

        var canvas = Root.AddCanvas().Node;
        (string Icon, float X, Action Do)[] buttons =
            [("ui/symbols/back", -140, () => Show(hat - 1)), ("icons/eye", 0, Turn), ("ui/symbols/next", 140, () => Show(hat + 1))];
        foreach (var (icon, x, act) in buttons)
            canvas.AddButton("ui/buttons/round-neutral", icon, position: new(x, 70), size: new(112, 120), at: At.Bottom, clicked: act);
    }

    void Show(int number)
    {
        // Adding the count keeps a step back from 0 in range: with 10 hats, -1 becomes 9, and 10
        // becomes 0. The list must hold at least one hat.
        hat = (number + hats.Count) % hats.Count;
        foreach (var (doll, fitting) in dolls)
        {
            doll.Node.Active = fitting.Contains(hats[hat]);
            doll.Wear("hat", SkinNames.Read(hats[hat]).Name);
        }
    }

    void Turn()
    {
        foreach (var (doll, _) in dolls) doll.View = doll.View == "front" ? "3_4" : "front";
    }
}
