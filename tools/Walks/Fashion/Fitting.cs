/*
 * Puts one thing of each of four kinds on the doll, follows her into the studio, and checks that
 * she still wears them and that exactly one photo is added. TryOn returns the name of what it put
 * on, and Play compares these names with the skins of the studio's doll. In the studio the place,
 * the shot, the print and the frame have to come in this order.
 */
using Game.MiniGames.Fashion.Photo;

namespace Walks.Fashion;

/// <summary>New clothes for the doll, then four photos, and the best of them in the album.</summary>
sealed class Fitting : WalkThrough
{
    static readonly string[] kinds = ["Glasses", "Hat", "Dress", "Shoes"];

    public override Scenes Floor => Scenes.ReceptionFloor_1;
    public override CabinetType Entry => CabinetType.FITTING;
    public override int Reward => 10;

    protected override void Play(Child child)
    {
        var doll = World.Scene!.Root.GetBelow<DollsSkinController>()!;
        // ToList makes the doll try everything on now, in the order of kinds; a bare Select would
        // put the taps off until the names are read, in the next scene.
        var chosen = kinds.Select(kind => TryOn(child, doll, kind)).ToList();
        child.Tap("Complete");
        child.AwaitScene(Scenes.PhotoRoom);
        // The studio is another scene with a doll of its own, so the one found before can't be
        // asked.
        doll = World.Scene!.Root.GetBelow<DollsSkinController>()!;
        var worn = doll.GetSkinsList().Select(skin => SkinNames.Read(skin).Name).ToList();
        child.Expect(chosen.TrueForAll(worn.Contains),
            $"not {string.Join(' ', chosen)}, but {string.Join(' ', worn)} is worn in the studio");

        var before = SpritesRepository.GetTextureCount(CollectionType.PhotoRoom);
        child.Tap("Places" + child.Pick((int[])[1, 6]));
        Confirm(child, "BackgroundApply");
        child.Tap("Shoot");
        child.Await(() => World.Scene.Root.Find("Print0") is { IsLive: true }, "prints");
        child.Tap("Print" + child.Pick(PhotoManager.Count));
        child.Await(() => World.Scene.Root.Find("FramesPanel") is { IsLive: true }, "frames");
        child.Tap("Frames1");
        Confirm(child, "FrameApply");
        child.AwaitWinPanel();
        var photos = SpritesRepository.GetTextureCount(CollectionType.PhotoRoom) - before;
        child.Expect(photos == 1, $"{photos} photos have come into the collection");
    }

    static void Confirm(Child child, string button)
    {
        // The button is looked up anew at each check, and is tapped only once it is shown.
        child.Await(() => child.Find(button).Require<ApplyButton>().IsShown, button);
        child.Tap(button);
    }

    /// <summary>Tries one of the first things in the list, which are free. Not all hats go with all hair.</summary>
    static string TryOn(Child child, DollsSkinController doll, string kind)
    {
        child.Tap("Kind" + kind);
        // The names follow the kind in small letters, except for dresses: Hat gives hat_1 to
        // hat_3, but Dress gives outfit_1 to outfit_3.
        var names = Enumerable.Range(1, 3).Select(number => $"{(kind == "Dress" ? "outfit" : kind.ToLowerInvariant())}_{number}");
        var name = child.Pick([.. names.Where(name => World.Scene!.Root.Find($"{kind}-{name}") is { IsLive: true })]);
        child.Tap($"{kind}-{name}");
        child.Expect(doll.GetSkinsList().Exists(skin => SkinNames.Read(skin).Name == name), $"{name} is not on the doll");
        child.Wait(0.6f);
        return name;
    }
}
